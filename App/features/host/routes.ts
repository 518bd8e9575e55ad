import { lazyScreen, noHeader, type RouteTable } from 'App/navigation/lazyScreen';
import type { ReservationParams } from './bookings/BookingDetailsScreen';

export const HostCarsRoutes = {
  BookingDetailsScreen: {
    screen: lazyScreen<ReservationParams>(() => import('./bookings/BookingDetailsScreen')),
    options: noHeader,
  },
  ListingReservationScreen: {
    screen: lazyScreen(() => import('./bookings/ListingReservationScreen')),
    options: noHeader,
  },

  HostCarsScreen: { screen: lazyScreen(() => import('./cars/HostCarsScreen')), options: noHeader },
  EditListingScreen: { screen: lazyScreen(() => import('./cars/EditListingScreen')), options: noHeader },
  ListingCarPreviewScreen: {
    screen: lazyScreen(() => import('./cars/ListingCarPreviewScreen')),
    options: noHeader,
  },
  ListingPreviewImagesScreen: {
    screen: lazyScreen(() => import('./cars/ListingPreviewImagesScreen')),
    options: noHeader,
  },
  CancellationRequestScreen: {
    screen: lazyScreen(() => import('./cars/CancellationRequestScreen')),
    options: noHeader,
  },

  ManagePreferencesScreen: {
    screen: lazyScreen(() => import('./preferences/ManagePreferencesScreen')),
    options: noHeader,
  },
  EditAvailabilityScreen: {
    screen: lazyScreen(() => import('./preferences/EditAvailabilityScreen')),
    options: noHeader,
  },
  EditPricingScreen: {
    screen: lazyScreen(() => import('./preferences/EditPricingScreen')),
    options: noHeader,
  },
  ManageListingScreen: {
    screen: lazyScreen(() => import('./preferences/ManageListingScreen')),
    options: noHeader,
  },

  CustomiseCarScreen: {
    screen: lazyScreen(() => import('./customise/CustomiseCarScreen')),
    options: noHeader,
  },
  CarDetailsEditScreen: {
    screen: lazyScreen(() => import('./customise/CarDetailsEditScreen')),
    options: noHeader,
  },
  CarDescriptionEditScreen: {
    screen: lazyScreen(() => import('./customise/CarDescriptionEditScreen')),
    options: noHeader,
  },
  CarPhotoEditScreen: {
    screen: lazyScreen(() => import('./customise/CarPhotoEditScreen')),
    options: noHeader,
  },
  CarInsuranceEditScreen: {
    screen: lazyScreen(() => import('./customise/CarInsuranceEditScreen')),
    options: noHeader,
  },

  CarRejectedScreen: { screen: lazyScreen(() => import('./rejected/CarRejectedScreen')), options: noHeader },
  CarRejectedSubmissionScreen: {
    screen: lazyScreen(() => import('./rejected/CarRejectedSubmissionScreen')),
    options: noHeader,
  },
} satisfies RouteTable;
