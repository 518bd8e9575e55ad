/*
 * Registers the banner page under its route name, with a component that is imported through a
 * function.
 */
import { lazyScreen, noHeader, type RouteTable } from 'App/navigation/lazyScreen';
import type { BannerParams } from './BannerDetailsScreen';

export const HomeRoutes = {
  BannerDetailsScreen: {
    screen: lazyScreen<BannerParams>(() => import('./BannerDetailsScreen')),
    options: noHeader,
  },
} satisfies RouteTable;
