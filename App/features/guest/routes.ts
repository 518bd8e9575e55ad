import type { CarImagesParams } from 'App/features/carDetails/CarImagesScreen';
import { lazyScreen, noHeader, type RouteTable } from 'App/shell/navigation/lazyScreen';
import type { GuestCarParams } from './useGuestCar';

export const GuestScreens = {
  GuestCarDetailsScreen: {
    screen: lazyScreen<GuestCarParams>(() => import('./GuestCarDetailsScreen')),
    options: noHeader,
  },
  GuestMapScreen: { screen: lazyScreen(() => import('./GuestMapScreen')), options: noHeader },
  GuestCarImagesScreen: {
    screen: lazyScreen<CarImagesParams>(() => import('App/features/carDetails/CarImagesScreen')),
    options: noHeader,
  },
} satisfies RouteTable;
