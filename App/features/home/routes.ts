import { lazyScreen, noHeader, type RouteTable } from 'App/shell/navigation/lazyScreen';

export const HomeRoutes = {
  BannerDetailsScreen: { screen: lazyScreen(() => import('./BannerDetailsScreen')), options: noHeader },
} satisfies RouteTable;
