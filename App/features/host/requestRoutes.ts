/*
 * Ties the names of three host screens to modules that are imported lazily, all with the
 * `noHeader` options.
 */
import { lazyScreen, noHeader, type RouteTable } from 'App/navigation/lazyScreen';
import type { ReservationParams } from './requests/params';

/**
 * `satisfies` checks the table's shape, yet keeps the exact route names in its type.
 */
export const HostRequestRoutes = {
  BookingDetailsScreen: {
    screen: lazyScreen<ReservationParams>(() => import('./BookingDetailsScreen')),
    options: noHeader,
  },
  ListingReservationScreen: {
    screen: lazyScreen(() => import('./ListingReservationScreen')),
    options: noHeader,
  },
  CancellationRequestScreen: {
    screen: lazyScreen(() => import('./CancellationRequestScreen')),
    options: noHeader,
  },
} satisfies RouteTable;
