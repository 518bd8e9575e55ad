import { lazyScreen, noHeader, type RouteTable } from 'App/shell/navigation/lazyScreen';

export const ExploreRoutes = {
  ExploreScreen: { screen: lazyScreen(() => import('./ExploreScreen')), options: noHeader },
  MapScreen: { screen: lazyScreen(() => import('./MapScreen')), options: noHeader },
  CollectionScreen: { screen: lazyScreen(() => import('./CollectionScreen')), options: noHeader },
} satisfies RouteTable;
