/*
 * Lists the screens of the search with their parameter types, all without a header.
 */
import { lazyScreen, noHeader, type RouteTable } from 'App/navigation/lazyScreen';
import type { CollectionParams, ExploreParams, MapParams } from './params';

/**
 * The imports are wrapped in functions, so `lazyScreen` controls when a screen's code loads.
 * `satisfies` checks the table but keeps the exact screen names and parameter types.
 */
export const ExploreRoutes = {
  ExploreScreen: { screen: lazyScreen<ExploreParams>(() => import('./ExploreScreen')), options: noHeader },
  MapScreen: { screen: lazyScreen<MapParams>(() => import('./MapScreen')), options: noHeader },
  CollectionScreen: {
    screen: lazyScreen<CollectionParams>(() => import('./CollectionScreen')),
    options: noHeader,
  },
  BookmarkScreen: { screen: lazyScreen(() => import('./BookmarkScreen')), options: noHeader },
} satisfies RouteTable;
