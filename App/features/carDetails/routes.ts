import { lazyScreen, noHeader, type RouteTable } from 'App/shell/navigation/lazyScreen';

export const CarDetailsRoutes = {
  ProfileCarDetailsScreen: { screen: lazyScreen(() => import('./CarDetailsScreen')), options: noHeader },
  SuggestedCarDetailsScreen: { screen: lazyScreen(() => import('./CarDetailsScreen')), options: noHeader },
  RentCarImagesScreen: { screen: lazyScreen(() => import('./CarImagesScreen')), options: noHeader },
  CarImagesScreen: { screen: lazyScreen(() => import('./CarImagesScreen')), options: noHeader },
  CarDetailsScreen: { screen: lazyScreen(() => import('./CarDetailsScreen')), options: noHeader },
} satisfies RouteTable;
