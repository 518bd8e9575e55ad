import type { Route } from '../server/route';

export const promoRoutes: Route[] = [];
