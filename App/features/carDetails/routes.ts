/*
 * Registers the car's page under three route names and the photo viewer under one, each imported
 * only on demand.
 */
import type { CarDetailsParams, CarImagesParams } from 'App/domain/car/visit';
import { lazyScreen, noHeader, type RouteTable } from 'App/navigation/lazyScreen';

/**
 * The satisfies clause checks the table yet keeps its literal keys, so the type of this object
 * still knows each route name.
 */
export const CarDetailsRoutes = {
  ProfileCarDetailsScreen: {
    screen: lazyScreen<CarDetailsParams>(() => import('./CarDetailsScreen')),
    options: noHeader,
  },
  SuggestedCarDetailsScreen: {
    screen: lazyScreen<CarDetailsParams>(() => import('./CarDetailsScreen')),
    options: noHeader,
  },
  CarImagesScreen: {
    screen: lazyScreen<CarImagesParams>(() => import('App/domain/car/CarImagesScreen')),
    options: noHeader,
  },
  CarDetailsScreen: {
    screen: lazyScreen<CarDetailsParams>(() => import('./CarDetailsScreen')),
    options: noHeader,
  },
} satisfies RouteTable;
