import { lazyScreen, noHeader, ownHeader, type RouteTable } from 'App/shell/navigation/lazyScreen';

export const ExploreRoutes = {
  ExploreScreen: { screen: lazyScreen(() => import('./ExploreScreen')), options: noHeader },
  MapScreen: { screen: lazyScreen(() => import('./MapScreen')), options: noHeader },
  PromoTabScreen: { screen: lazyScreen(() => import('../checkout/PromoTabScreen')), options: noHeader },
  PromoScreen: { screen: lazyScreen(() => import('../checkout/PromoScreen')), options: noHeader },
  AvailablePromosScreen: {
    screen: lazyScreen(() => import('../checkout/AvailablePromosScreen')),
    options: noHeader,
  },
  CollectionScreen: { screen: lazyScreen(() => import('./CollectionScreen')), options: noHeader },
  ProfileCarDetailsScreen: {
    screen: lazyScreen(() => import('../carDetails/CarDetailsScreen')),
    options: noHeader,
  },
  SuggestedCarDetailsScreen: {
    screen: lazyScreen(() => import('../carDetails/CarDetailsScreen')),
    options: noHeader,
  },
  CheckoutScreen: { screen: lazyScreen(() => import('../checkout/CheckoutScreen')), options: noHeader },
  CheckoutScreenStepOne: {
    screen: lazyScreen(() => import('../checkout/CheckoutScreenStepOne')),
    options: noHeader,
  },
  CheckoutAddPayoutScreen: {
    screen: lazyScreen(() => import('../payments/CheckoutAddPayoutScreen')),
    options: ownHeader,
  },
  BannerDetailsScreen: { screen: lazyScreen(() => import('../home/BannerDetailsScreen')), options: noHeader },
  AddressScreenWithGeofence: {
    screen: lazyScreen(() => import('../checkout/AddressScreenWithGeofence')),
    options: noHeader,
  },
  ConsentWebView: { screen: lazyScreen(() => import('../signup/ConsentWebView')), options: noHeader },
} satisfies RouteTable;
