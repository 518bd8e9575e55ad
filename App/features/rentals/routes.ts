import { lazyScreen, noHeader, type RouteTable } from 'App/shell/navigation/lazyScreen';

export const RentRoutes = {
  RentCarDetailsScreen: { screen: lazyScreen(() => import('./RentCarDetailsScreen')), options: noHeader },
  RentCarImagesScreen: {
    screen: lazyScreen(() => import('App/features/carDetails/CarImagesScreen')),
    options: noHeader,
  },
  CarInspectionScreen: {
    screen: lazyScreen(() => import('../inspection/CarInspectionScreen')),
    options: noHeader,
  },
  CarInspectionReturnScreen: {
    screen: lazyScreen(() => import('../inspection/CarInspectionReturnScreen')),
    options: noHeader,
  },
  RentBookingDetailsScreen: {
    screen: lazyScreen(() => import('./RentBookingDetailsScreen')),
    options: noHeader,
  },
  CarInspectionDetailScreen: {
    screen: lazyScreen(() => import('../inspection/CarInspectionDetailScreen')),
    options: noHeader,
  },
  CarInspectionQRCodeScreen: {
    screen: lazyScreen(() => import('../inspection/CarInspectionQRCodeScreen')),
    options: noHeader,
  },
  RefundMethodScreen: { screen: lazyScreen(() => import('./RefundMethodScreen')), options: noHeader },
  RefundBookingDetailsScreen: {
    screen: lazyScreen(() => import('./RefundBookingDetailsScreen')),
    options: noHeader,
  },
} satisfies RouteTable;
