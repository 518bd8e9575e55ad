import type { Route } from '../server/route';

export const addressRoutes: Route[] = [];
