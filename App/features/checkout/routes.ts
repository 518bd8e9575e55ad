/*
 * Maps the route names of the checkout to its screens, which are imported on first use rather than
 * with the table. The type argument given to `lazyScreen` is the shape of the params a screen is
 * opened with; two entries have none. Screens are shown with the `noHeader` options throughout.
 */
import type { CheckoutStepOneParams } from 'App/domain/car/visit';
import { lazyScreen, noHeader, type RouteTable } from 'App/navigation/lazyScreen';
import type {
  AddAddressParams,
  AddressListParams,
  CheckoutParams,
  DriverHoursParams,
  PromoTabParams,
} from './params';

/**
 * Names and screens are not one to one: `PromoTabScreen` and `AllPromoScreen` load the same
 * module, as do `AddressScreenWithGeofence` and `AddressListScreen`, so a change to such a screen
 * shows under both names. `satisfies` checks the entries against `RouteTable` but keeps the exact
 * names and param types.
 */
export const CheckoutRoutes = {
  PromoTabScreen: { screen: lazyScreen<PromoTabParams>(() => import('./PromoTabScreen')), options: noHeader },
  /** No page leads here yet. */
  PromoScreen: { screen: lazyScreen(() => import('./PromoScreen')), options: noHeader },
  /** No page leads here yet. */
  AvailablePromosScreen: { screen: lazyScreen(() => import('./AvailablePromosScreen')), options: noHeader },
  CheckoutScreen: { screen: lazyScreen<CheckoutParams>(() => import('./CheckoutScreen')), options: noHeader },
  CheckoutScreenStepOne: {
    screen: lazyScreen<CheckoutStepOneParams>(() => import('./CheckoutScreenStepOne')),
    options: noHeader,
  },
  AddressScreenWithGeofence: {
    screen: lazyScreen<AddressListParams>(() => import('./AddressListScreen')),
    options: noHeader,
  },
  AllPromoScreen: { screen: lazyScreen<PromoTabParams>(() => import('./PromoTabScreen')), options: noHeader },
  AddAddressScreen: {
    screen: lazyScreen<AddAddressParams>(() => import('./AddAddressScreen')),
    options: noHeader,
  },
  AddressListScreen: {
    screen: lazyScreen<AddressListParams>(() => import('./AddressListScreen')),
    options: noHeader,
  },
  CheckoutDriverDurationPickerScreen: {
    screen: lazyScreen<DriverHoursParams>(() => import('./CheckoutDriverDurationPickerScreen')),
    options: noHeader,
  },
} satisfies RouteTable;
