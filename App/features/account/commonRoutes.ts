/*
 * Lists screens by route name, each with its loader and options. An import stands inside a
 * function, so a screen's module is not loaded along with this table but when its loader is
 * called.
 */
import { lazyScreen, noHeader, type RouteTable } from 'App/shell/navigation/lazyScreen';

/**
 * All of these do without a header, so a screen added here has to bring its own way back and keep
 * clear of the status bar. The satisfies clause checks the shape of the entries and still keeps
 * the exact route names in the type.
 */
export const CommonRoutes = {
  CarImagesScreen: {
    screen: lazyScreen(() => import('App/features/carDetails/CarImagesScreen')),
    options: noHeader,
  },
  ReviewsScreen: { screen: lazyScreen(() => import('./ReviewsScreen')), options: noHeader },
  FaqScreen: { screen: lazyScreen(() => import('./FaqScreen')), options: noHeader },
  AddAddressScreen: { screen: lazyScreen(() => import('../checkout/AddAddressScreen')), options: noHeader },
  AddressListScreen: { screen: lazyScreen(() => import('../checkout/AddressListScreen')), options: noHeader },
  CheckoutDriverDurationPickerScreen: {
    screen: lazyScreen(() => import('../checkout/CheckoutDriverDurationPickerScreen')),
    options: noHeader,
  },
  CarDetailsScreen: { screen: lazyScreen(() => import('../carDetails/CarDetailsScreen')), options: noHeader },
  BookmarkScreen: { screen: lazyScreen(() => import('./BookmarkScreen')), options: noHeader },
  WebScreen: { screen: lazyScreen(() => import('./WebScreen')), options: noHeader },
  SurveyScreen: { screen: lazyScreen(() => import('./SurveyScreen')), options: noHeader },
} satisfies RouteTable;
