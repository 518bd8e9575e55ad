/*
 * Ties the guest screens' names to their modules, options and parameter types. Each module sits
 * behind an import() function, and `satisfies` checks the table without widening its keys or
 * parameter types.
 */
import type { CarImagesParams } from 'App/domain/car/visit';
import { lazyScreen, noHeader, type RouteTable } from 'App/navigation/lazyScreen';
import type { GuestCarParams } from './useGuestCar';

export const GuestScreens = {
  GuestCarDetailsScreen: {
    screen: lazyScreen<GuestCarParams>(() => import('./GuestCarDetailsScreen')),
    options: noHeader,
  },
  GuestMapScreen: { screen: lazyScreen(() => import('./GuestMapScreen')), options: noHeader },
  GuestCarImagesScreen: {
    screen: lazyScreen<CarImagesParams>(() => import('App/domain/car/CarImagesScreen')),
    options: noHeader,
  },
} satisfies RouteTable;
