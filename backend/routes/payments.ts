import type { Route } from '../server/route';

export const paymentRoutes: Route[] = [];
