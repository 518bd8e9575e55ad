import type { Route } from '../server/route';

export const serviceRoutes: Route[] = [];
