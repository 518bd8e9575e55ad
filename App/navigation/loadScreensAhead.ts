import type { RouteTable } from './lazyScreen';
import type { RouteName } from './openRoute';

let routes: RouteTable = {};

/** Called by the stack that draws these routes. */
export function setRoutes(table: RouteTable): void {
  routes = table;
}

/** Fetches the code of screens that may be opened where there is no line, such as beside a car in a garage. */
export function loadScreensAhead(names: readonly RouteName[]): void {
  for (const name of names) routes[name]?.screen.loadAhead?.();
}
