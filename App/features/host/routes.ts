/*
 * Tells the navigation which component stands behind each screen name in this table, and with
 * which header options. An entry hands `lazyScreen` a function that calls `import()`, so building
 * the table does not by itself request the module of a screen. The parameter types come in through
 * `import type`, which leaves nothing at run time; an ordinary import of a value from a screen's
 * module would load that screen along with the table. All entries share `noHeader`.
 */
import type { OwnCarImagesParams } from 'App/domain/car/OwnCarImagesScreen';
import { lazyScreen, noHeader, type RouteTable } from 'App/navigation/lazyScreen';
import type { ReservationParams } from './bookings/BookingDetailsScreen';
import type { OwnListingParams } from './params';

/**
 * The keys are the route names, so a renamed key no longer matches code that opens the screen by
 * its old name, while the module behind it can differ: `ListingPreviewImagesScreen` loads
 * `OwnCarImagesScreen` from the car domain. `satisfies` checks the entries against `RouteTable`
 * without widening the object to it, so the exact keys, and whatever type `lazyScreen` returns for
 * its type argument, stay visible to code that derives types from this table.
 */
export const HostCarsRoutes = {
  BookingDetailsScreen: {
    screen: lazyScreen<ReservationParams>(() => import('./bookings/BookingDetailsScreen')),
    options: noHeader,
  },
  ListingReservationScreen: {
    screen: lazyScreen<OwnListingParams>(() => import('./bookings/ListingReservationScreen')),
    options: noHeader,
  },

  HostCarsScreen: { screen: lazyScreen(() => import('./cars/HostCarsScreen')), options: noHeader },
  EditListingScreen: {
    screen: lazyScreen<OwnListingParams>(() => import('./cars/EditListingScreen')),
    options: noHeader,
  },
  ListingCarPreviewScreen: {
    screen: lazyScreen<OwnListingParams>(() => import('./cars/ListingCarPreviewScreen')),
    options: noHeader,
  },
  ListingPreviewImagesScreen: {
    screen: lazyScreen<OwnCarImagesParams>(() => import('App/domain/car/OwnCarImagesScreen')),
    options: noHeader,
  },

  ManagePreferencesScreen: {
    screen: lazyScreen<OwnListingParams>(() => import('./preferences/ManagePreferencesScreen')),
    options: noHeader,
  },
  EditAvailabilityScreen: {
    screen: lazyScreen<OwnListingParams>(() => import('./preferences/EditAvailabilityScreen')),
    options: noHeader,
  },
  /** No page leads here yet. */
  EditPricingScreen: {
    screen: lazyScreen<OwnListingParams>(() => import('./preferences/EditPricingScreen')),
    options: noHeader,
  },
  /** No page leads here yet. */
  ManageListingScreen: {
    screen: lazyScreen<OwnListingParams>(() => import('./preferences/ManageListingScreen')),
    options: noHeader,
  },

  CustomiseCarScreen: {
    screen: lazyScreen<OwnListingParams>(() => import('./customise/CustomiseCarScreen')),
    options: noHeader,
  },
  CarDetailsEditScreen: {
    screen: lazyScreen<OwnListingParams>(() => import('./customise/CarDetailsEditScreen')),
    options: noHeader,
  },
  CarDescriptionEditScreen: {
    screen: lazyScreen<OwnListingParams>(() => import('./customise/CarDescriptionEditScreen')),
    options: noHeader,
  },
  CarPhotoEditScreen: {
    screen: lazyScreen<OwnListingParams>(() => import('./customise/CarPhotoEditScreen')),
    options: noHeader,
  },
  /** No page leads here yet. */
  CarInsuranceEditScreen: {
    screen: lazyScreen<OwnListingParams>(() => import('./customise/CarInsuranceEditScreen')),
    options: noHeader,
  },

  CarRejectedScreen: {
    screen: lazyScreen<OwnListingParams>(() => import('./rejected/CarRejectedScreen')),
    options: noHeader,
  },
  CarRejectedSubmissionScreen: {
    screen: lazyScreen<OwnListingParams>(() => import('./rejected/CarRejectedSubmissionScreen')),
    options: noHeader,
  },
} satisfies RouteTable;
