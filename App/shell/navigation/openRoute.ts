import { CommonActions, createNavigationContainerRef } from '@react-navigation/native';

export type RouteParams = Record<string, unknown>;

export const navigationRef = createNavigationContainerRef<Record<string, RouteParams | undefined>>();

/** Tabs live inside a shell; a route inside it can't be reached by its name alone, least of all before it is mounted. */
const SHELL_OF: Record<string, string> = {
  HomeScreen: 'AppTab',
  RentScreen: 'AppTab',
  OverviewScreen: 'AppTab',
  AccountScreen: 'AppTab',
  GuestHomeScreen: 'GuestTab',
  GuestBookingScreen: 'GuestTab',
  GuestHostScreen: 'GuestTab',
  LandingScreen: 'GuestTab',
};

type Call = { name: string; params: RouteParams | undefined };

let waiting: Call | null = null;

function open({ name, params }: Call): void {
  const shell = SHELL_OF[name];
  const known = navigationRef.getRootState()?.routeNames ?? [];
  if (!known.includes(shell ?? name)) return;
  const action = shell
    ? CommonActions.navigate(shell, { screen: name, params }, { pop: true })
    : CommonActions.navigate(name, params, { pop: true, merge: params === undefined });
  navigationRef.dispatch(action);
}

/**
 * Opens a route by name from anywhere: returns to it when it is open already, as it was unless there are new
 * parameters, reaches into the tabs, and keeps the last call that comes before the container is ready. A route that the current root lacks is not opened.
 */
export function openRoute(name: string, params?: RouteParams): void {
  if (navigationRef.isReady()) open({ name, params });
  else waiting = { name, params };
}

/** For the container's `onReady`. */
export function openWaitingRoute(): void {
  const call = waiting;
  waiting = null;
  if (call) open(call);
}

export function goBack(): void {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
}

/** Name of the screen in view, through all shells. */
export const currentRoute = () =>
  navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined;
