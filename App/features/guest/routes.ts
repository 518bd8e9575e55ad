import { lazyScreen, noHeader, type RouteTable } from 'App/shell/navigation/lazyScreen';

export const GuestScreens = {
  GuestCarDetailsScreen: { screen: lazyScreen(() => import('./GuestCarDetailsScreen')), options: noHeader },
  GuestMapScreen: { screen: lazyScreen(() => import('./GuestMapScreen')), options: noHeader },
  GuestCarImagesScreen: {
    screen: lazyScreen(() => import('App/features/carDetails/CarImagesScreen')),
    options: noHeader,
  },
} satisfies RouteTable;
