import { lazyScreen, noHeader, type RouteTable } from 'App/shell/navigation/lazyScreen';

export const RentRoutes = {
  RentCarDetailsScreen: { screen: lazyScreen(() => import('./RentCarDetailsScreen')), options: noHeader },
  RentBookingDetailsScreen: {
    screen: lazyScreen(() => import('./RentBookingDetailsScreen')),
    options: noHeader,
  },
  RefundMethodScreen: { screen: lazyScreen(() => import('./RefundMethodScreen')), options: noHeader },
  RefundBookingDetailsScreen: {
    screen: lazyScreen(() => import('./RefundBookingDetailsScreen')),
    options: noHeader,
  },
} satisfies RouteTable;
