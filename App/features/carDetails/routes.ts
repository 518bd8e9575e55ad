import type { CarDetailsParams } from 'App/features/search/params';
import { lazyScreen, noHeader, type RouteTable } from 'App/shell/navigation/lazyScreen';
import type { CarImagesParams } from './CarImagesScreen';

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
    screen: lazyScreen<CarImagesParams>(() => import('./CarImagesScreen')),
    options: noHeader,
  },
  CarDetailsScreen: {
    screen: lazyScreen<CarDetailsParams>(() => import('./CarDetailsScreen')),
    options: noHeader,
  },
} satisfies RouteTable;
