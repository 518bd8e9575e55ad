import { CommonActions, createNavigationContainerRef, StackActions } from '@react-navigation/native';
import type { AnyParams, Screen } from './lazyScreen';

/**
 * The shell, which has the tables of all areas, adds each route and tab here: see `declare module` in
 * `App/shell/routes`. So the compiler knows them all, and no screen imports the others.
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the shell
export interface Routes {}
// biome-ignore lint/suspicious/noEmptyInterface: filled by the shell
export interface Tabs {}

/** Each screen that can be opened, in the tables of all areas. */
export type RouteName = keyof Routes;

/** What a route is opened with, as its table says: `lazyScreen<Params>(…)`. */
export type ParamsOf<Name extends RouteName> = {
  [N in RouteName]: Routes[N]['screen'] extends Screen<infer Params extends AnyParams> ? Params : AnyParams;
}[Name];

type Given<Params extends AnyParams> = undefined extends Params ? [params?: Params] : [params: Params];

export const navigationRef = createNavigationContainerRef<Record<string, AnyParams>>();

/** Tabs live inside a shell; a route inside it can't be reached by its name alone, least of all before it is mounted. */
const SHELL_OF: Record<keyof Tabs, RouteName> & Partial<Record<RouteName, RouteName>> = {
  HomeScreen: 'AppTab',
  RentScreen: 'AppTab',
  OverviewScreen: 'AppTab',
  AccountScreen: 'AppTab',
  GuestHomeScreen: 'GuestTab',
  GuestBookingScreen: 'GuestTab',
  GuestHostScreen: 'GuestTab',
  LandingScreen: 'GuestTab',
};

/** Each opening shows another car, above the one that led to it: the way back is the way that led there. */
const ANEW: ReadonlySet<RouteName> = new Set([
  'CarDetailsScreen',
  'ProfileCarDetailsScreen',
  'SuggestedCarDetailsScreen',
]);

type Call = { name: RouteName; params: AnyParams };

let waiting: Call | null = null;

function actionOf(name: RouteName, params: AnyParams) {
  const shell = SHELL_OF[name];
  if (shell) return CommonActions.navigate(shell, { screen: name, params }, { pop: true });
  if (params && ANEW.has(name)) return StackActions.push(name, params);
  return CommonActions.navigate(name, params, { pop: true, merge: params === undefined });
}

function open({ name, params }: Call): void {
  const shell = SHELL_OF[name];
  const known = navigationRef.getRootState()?.routeNames ?? [];
  if (!known.includes(shell ?? name)) {
    if (__DEV__) console.warn(`Nothing opens: the present root has no route "${name}".`);
    return;
  }
  navigationRef.dispatch(actionOf(name, params));
}

/**
 * Opens a route by name from anywhere: returns to it when it is open already, as it was unless there are new
 * parameters, reaches into the tabs, and keeps the last call that comes before the container is ready.
 * A route that the current root lacks is not opened.
 */
export function openRoute<Name extends RouteName>(name: Name, ...[params]: Given<ParamsOf<Name>>): void {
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
