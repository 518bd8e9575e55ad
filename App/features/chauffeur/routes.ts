/*
 * Maps the screen names of driver booking to lazily imported components, the parameters they are
 * opened with and their headers. The names are what openRoute is given, such as
 * WheelMateSelectCarScreen in useCarStep, so a renamed key must change there too. The type
 * argument of lazyScreen ties a screen to its parameters; the places and times of a trip pass
 * through these from the choice of a car to the checkout.
 */
import { emptyHeader, lazyScreen, noHeader, type RouteTable } from 'App/navigation/lazyScreen';
import type {
  AddCarParams,
  BookingParams,
  DriverCheckoutParams,
  HomeParams,
  MapParams,
  PlaceSearchParams,
  SavedPlacesParams,
  SavePlaceParams,
  TrackingParams,
  TripParams,
} from './params';

/**
 * `satisfies` checks the table against RouteTable but keeps its exact keys and the parameter types
 * of its screens, which an annotation could widen. The imports stand inside functions, so a
 * screen's module is loaded when its function is called, not together with this table. A static
 * import of a screen here would undo that.
 */
export const WheelMateRoutes = {
  WheelMateHomeScreen: {
    screen: lazyScreen<HomeParams>(() => import('./WheelMateHomeScreen')),
    options: noHeader,
  },
  /** No page leads here yet. */
  WheelMateAddressScreen: {
    screen: lazyScreen<MapParams>(() => import('./WheelMateAddressScreen')),
    options: emptyHeader,
  },
  WheelMateAddressFormScreen: {
    screen: lazyScreen<SavePlaceParams>(() => import('./WheelMateAddressFormScreen')),
    options: noHeader,
  },
  WheelMateSelectAddressScreen: {
    screen: lazyScreen<SavedPlacesParams>(() => import('./WheelMateSelectAddressScreen')),
    options: noHeader,
  },
  WheelMateAddCarFormScreen: {
    screen: lazyScreen<AddCarParams>(() => import('./WheelMateAddCarFormScreen')),
    options: noHeader,
  },
  WheelMateSelectCarScreen: {
    screen: lazyScreen<TripParams>(() => import('./WheelMateSelectCarScreen')),
    options: noHeader,
  },
  WheelMateCheckoutScreen: {
    screen: lazyScreen<DriverCheckoutParams>(() => import('./WheelMateCheckoutScreen')),
    options: noHeader,
  },
  WheelMateSuccessBookingScreen: {
    screen: lazyScreen(() => import('./WheelMateSuccessBookingScreen')),
    options: noHeader,
  },
  WheelMateBookingDetailsScreen: {
    screen: lazyScreen<BookingParams>(() => import('./WheelMateBookingDetailsScreen')),
    options: noHeader,
  },
  WheelMateLocationScreen: {
    screen: lazyScreen<TrackingParams>(() => import('./WheelMateLocationScreen')),
    options: noHeader,
  },
  WheelMateDateTimeScreen: {
    screen: lazyScreen(() => import('./WheelMateDateTimeScreen')),
    options: noHeader,
  },
  WheelMateMapLocationScreen: {
    screen: lazyScreen<MapParams>(() => import('./WheelMateMapLocationScreen')),
    options: noHeader,
  },
  WheelMateHMSMapLocationScreen: {
    screen: lazyScreen<MapParams>(() => import('./WheelMateHMSMapLocationScreen')),
    options: noHeader,
  },
  WheelMatePickupDropoffForm: {
    screen: lazyScreen<PlaceSearchParams>(() => import('./WheelMatePickupDropoffForm')),
    options: noHeader,
  },
} satisfies RouteTable;
