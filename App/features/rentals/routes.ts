/*
 * Pairs the name of each rental route with a function that imports its page and with the type of
 * that page's parameters, so that the code of a page is not imported before `lazyScreen` calls the
 * function.
 */
import type { CarImagesParams } from 'App/domain/car/visit';
import { lazyScreen, noHeader, type RouteTable } from 'App/navigation/lazyScreen';
import type { BookingParams, RefundMethodParams, RentalParams } from './params';

/**
 * `satisfies` checks the entries against RouteTable but keeps the exact route names, which the
 * annotation `: RouteTable` could widen.
 */
export const RentRoutes = {
  RentCarDetailsScreen: {
    screen: lazyScreen<RentalParams>(() => import('./RentCarDetailsScreen')),
    options: noHeader,
  },
  RentCarImagesScreen: {
    screen: lazyScreen<CarImagesParams>(() => import('./RentCarImagesScreen')),
    options: noHeader,
  },
  RentBookingDetailsScreen: {
    screen: lazyScreen<BookingParams>(() => import('./RentBookingDetailsScreen')),
    options: noHeader,
  },
  RefundMethodScreen: {
    screen: lazyScreen<RefundMethodParams>(() => import('./RefundMethodScreen')),
    options: noHeader,
  },
  /** No page leads here yet. */
  RefundBookingDetailsScreen: {
    screen: lazyScreen<BookingParams>(() => import('./RefundBookingDetailsScreen')),
    options: noHeader,
  },
} satisfies RouteTable;
