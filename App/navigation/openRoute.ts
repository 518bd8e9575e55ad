import { CommonActions, createNavigationContainerRef, StackActions } from '@react-navigation/native';
import type { AnyParams, RouteTable, Screen } from './lazyScreen';

/**
 * `App/shell/routes` adds the routes and tabs of all areas to these two, by `declare module`. So the compiler checks
 * each `openRoute`, though no screen imports another.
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

/** The screen that holds each tab. A tab can only be opened through it, all the more before the tabs are drawn. */
const HOLDER_OF: Record<keyof Tabs, RouteName> & Partial<Record<RouteName, RouteName>> = {
  HomeScreen: 'AppTab',
  RentScreen: 'AppTab',
  OverviewScreen: 'AppTab',
  AccountScreen: 'AppTab',
  GuestHomeScreen: 'GuestTab',
  GuestBookingScreen: 'GuestTab',
  GuestHostScreen: 'GuestTab',
  LandingScreen: 'GuestTab',
};

type Call = { name: RouteName; params: AnyParams };

let waiting: Call | null = null;

function actionOf(name: RouteName, params: AnyParams) {
  const holder = HOLDER_OF[name];
  if (holder) return CommonActions.navigate(holder, { screen: name, params, merge: !params }, { pop: true });
  if (params) return StackActions.push(name, params);
  return CommonActions.navigate(name, undefined, { pop: true, merge: true });
}

function open({ name, params }: Call): void {
  const holder = HOLDER_OF[name];
  const known = navigationRef.getRootState()?.routeNames ?? [];
  if (!known.includes(holder ?? name)) {
    if (__DEV__) console.warn(`Nothing opens: the present root has no route "${name}".`);
    return;
  }
  navigationRef.dispatch(actionOf(name, params));
}

/**
 * Opens a screen or a tab by its name, from anywhere. With parameters this is a new screen, above those that are open: a
 * checkout may lie there already, with what was chosen for another car. Without parameters, a screen that is open comes
 * back as it was. While the app is still starting, the last call waits until it is ready. A screen that only members have
 * does not open for visitors, and the other way round.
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

/** Name of the screen in view, or of the tab. */
export const currentRoute = () =>
  navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined;

let routes: RouteTable = {};

/** Tells `loadScreensAhead` where the screens' code is. Called by the stack that draws them. */
export function setRoutes(table: RouteTable): void {
  routes = table;
}

/** Loads the code of screens that may be opened where there is no connection, such as beside a car in a garage. */
export function loadScreensAhead(names: readonly RouteName[]): void {
  for (const name of names) routes[name]?.screen.loadAhead?.();
}
