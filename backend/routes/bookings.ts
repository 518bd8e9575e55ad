import type { Route } from '../server/route';

export const bookingRoutes: Route[] = [];
