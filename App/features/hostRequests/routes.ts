/*
 * Maps the names that openRoute takes to the host's booking screens, each imported lazily and
 * shown without a header; satisfies checks the table yet keeps its exact keys.
 */
import { lazyScreen, noHeader, type RouteTable } from 'App/shell/navigation/lazyScreen';

export const HostRequestRoutes = {
  BookingDetailsScreen: { screen: lazyScreen(() => import('./BookingDetailsScreen')), options: noHeader },
  ListingReservationScreen: {
    screen: lazyScreen(() => import('./ListingReservationScreen')),
    options: noHeader,
  },
  CancellationRequestScreen: {
    screen: lazyScreen(() => import('./CancellationRequestScreen')),
    options: noHeader,
  },
} satisfies RouteTable;
