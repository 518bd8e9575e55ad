import type { Route } from '../server/route';

export const payoutRoutes: Route[] = [];
