import { emptyHeader, lazyScreen, noHeader, type RouteTable } from 'App/navigation/lazyScreen';

export const WheelMateRoutes = {
  WheelMateHomeScreen: { screen: lazyScreen(() => import('./WheelMateHomeScreen')), options: noHeader },
  WheelMateAddressScreen: {
    screen: lazyScreen(() => import('./WheelMateAddressScreen')),
    options: emptyHeader,
  },
  WheelMateAddressFormScreen: {
    screen: lazyScreen(() => import('./WheelMateAddressFormScreen')),
    options: noHeader,
  },
  WheelMateSelectAddressScreen: {
    screen: lazyScreen(() => import('./WheelMateSelectAddressScreen')),
    options: noHeader,
  },
  WheelMateAddCarFormScreen: {
    screen: lazyScreen(() => import('./WheelMateAddCarFormScreen')),
    options: noHeader,
  },
  WheelMateSelectCarScreen: {
    screen: lazyScreen(() => import('./WheelMateSelectCarScreen')),
    options: noHeader,
  },
  WheelMateCheckoutScreen: {
    screen: lazyScreen(() => import('./WheelMateCheckoutScreen')),
    options: noHeader,
  },
  WheelMateSuccessBookingScreen: {
    screen: lazyScreen(() => import('./WheelMateSuccessBookingScreen')),
    options: noHeader,
  },
  WheelMateBookingDetailsScreen: {
    screen: lazyScreen(() => import('./WheelMateBookingDetailsScreen')),
    options: noHeader,
  },
  WheelMateLocationScreen: {
    screen: lazyScreen(() => import('./WheelMateLocationScreen')),
    options: noHeader,
  },
  WheelMateDateTimeScreen: {
    screen: lazyScreen(() => import('./WheelMateDateTimeScreen')),
    options: noHeader,
  },
  WheelMateMapLocationScreen: {
    screen: lazyScreen(() => import('./WheelMateMapLocationScreen')),
    options: noHeader,
  },
  WheelMateHMSMapLocationScreen: {
    screen: lazyScreen(() => import('./WheelMateHMSMapLocationScreen')),
    options: noHeader,
  },
  WheelMatePickupDropoffForm: {
    screen: lazyScreen(() => import('./WheelMatePickupDropoffForm')),
    options: noHeader,
  },
} satisfies RouteTable;
