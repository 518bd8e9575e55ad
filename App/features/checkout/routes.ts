import type { CheckoutStepOneParams } from 'App/features/search/params';
import { lazyScreen, noHeader, type RouteTable } from 'App/shell/navigation/lazyScreen';

export const CheckoutRoutes = {
  PromoTabScreen: { screen: lazyScreen(() => import('./PromoTabScreen')), options: noHeader },
  PromoScreen: { screen: lazyScreen(() => import('./PromoScreen')), options: noHeader },
  AvailablePromosScreen: { screen: lazyScreen(() => import('./AvailablePromosScreen')), options: noHeader },
  CheckoutScreen: { screen: lazyScreen(() => import('./CheckoutScreen')), options: noHeader },
  CheckoutScreenStepOne: {
    screen: lazyScreen<CheckoutStepOneParams>(() => import('./CheckoutScreenStepOne')),
    options: noHeader,
  },
  AddressScreenWithGeofence: {
    screen: lazyScreen(() => import('./AddressScreenWithGeofence')),
    options: noHeader,
  },
  AllPromoScreen: { screen: lazyScreen(() => import('./PromoTabScreen')), options: noHeader },
  AddAddressScreen: { screen: lazyScreen(() => import('./AddAddressScreen')), options: noHeader },
  AddressListScreen: { screen: lazyScreen(() => import('./AddressListScreen')), options: noHeader },
  CheckoutDriverDurationPickerScreen: {
    screen: lazyScreen(() => import('./CheckoutDriverDurationPickerScreen')),
    options: noHeader,
  },
} satisfies RouteTable;
