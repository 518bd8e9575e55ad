/*
 * Gives the navigation one table from route name to screen, covering the host's cars, the steps of
 * creating a listing and the answering of bookings. The screens live in three places: beside this
 * table, in `listingCreation` and in `hostRequests`; the table brings them together under one set
 * of names. Each entry wraps its `import()` in a function, so that evaluating the table does not
 * itself request the screens. The path inside `import()` has to stay a literal string, because the
 * bundler resolves it when the app is built.
 */
import { lazyScreen, noHeader, ownHeader, type RouteTable } from 'App/shell/navigation/lazyScreen';

/**
 * The choice of options goes with the screen: `ownHeader` is used only for screens from
 * `listingCreation`, such as `PricingScreen`, yet not for all of them, as the five step stacks and
 * `PreviewScreen` have `noHeader`. A screen that moves to another folder therefore keeps its
 * options, and a new one needs a deliberate choice. Keys are spelled as callers must use them,
 * `AvailibilityScreen` included, so a corrected spelling has to be made everywhere at once.
 * `satisfies` checks each entry against `RouteTable` but keeps the literal keys in the type, which
 * an annotation with `RouteTable` could lose.
 */
export const HostCarsRoutes = {
  HostCarsScreen: { screen: lazyScreen(() => import('./HostCarsScreen')), options: noHeader },
  ManageListingScreen: { screen: lazyScreen(() => import('./ManageListingScreen')), options: noHeader },
  EditAvailabilityScreen: { screen: lazyScreen(() => import('./EditAvailabilityScreen')), options: noHeader },
  StepOneStack: {
    screen: lazyScreen(() => import('App/features/listingCreation/StepOneStack')),
    options: noHeader,
  },
  StepTwoStack: {
    screen: lazyScreen(() => import('App/features/listingCreation/StepTwoStack')),
    options: noHeader,
  },
  StepThreeStack: {
    screen: lazyScreen(() => import('App/features/listingCreation/StepThreeStack')),
    options: noHeader,
  },
  StepFourStack: {
    screen: lazyScreen(() => import('App/features/listingCreation/StepFourStack')),
    options: noHeader,
  },
  StepFiveStack: {
    screen: lazyScreen(() => import('App/features/listingCreation/StepFiveStack')),
    options: noHeader,
  },
  LocationScreen: {
    screen: lazyScreen(() => import('App/features/listingCreation/LocationScreen')),
    options: ownHeader,
  },
  CarDetailsEditScreen: { screen: lazyScreen(() => import('./CarDetailsEditScreen')), options: noHeader },
  AboutCarScreen: {
    screen: lazyScreen(() => import('App/features/listingCreation/AboutCarScreen')),
    options: ownHeader,
  },
  DescriptionScreen: {
    screen: lazyScreen(() => import('App/features/listingCreation/DescriptionScreen')),
    options: ownHeader,
  },
  MoreDetailsScreen: {
    screen: lazyScreen(() => import('App/features/listingCreation/MoreDetailsScreen')),
    options: ownHeader,
  },
  InsuranceScreen: {
    screen: lazyScreen(() => import('App/features/listingCreation/InsuranceScreen')),
    options: ownHeader,
  },
  PricingScreen: {
    screen: lazyScreen(() => import('App/features/listingCreation/PricingScreen')),
    options: ownHeader,
  },
  AvailibilityScreen: {
    screen: lazyScreen(() => import('App/features/listingCreation/AvailibilityScreen')),
    options: ownHeader,
  },
  UploadPhotoScreen: {
    screen: lazyScreen(() => import('App/features/listingCreation/UploadPhotoScreen')),
    options: ownHeader,
  },
  PreviewScreen: {
    screen: lazyScreen(() => import('App/features/listingCreation/PreviewScreen')),
    options: noHeader,
  },
  ListingImagesScreen: {
    screen: lazyScreen(() => import('App/features/listingCreation/ListingImagesScreen')),
    options: ownHeader,
  },
  AdditionalProtectionScreen: {
    screen: lazyScreen(() => import('App/features/listingCreation/AdditionalProtectionScreen')),
    options: ownHeader,
  },
  CarGPSScreen: {
    screen: lazyScreen(() => import('App/features/listingCreation/CarGPSScreen')),
    options: ownHeader,
  },
  CustomiseCarScreen: { screen: lazyScreen(() => import('./CustomiseCarScreen')), options: noHeader },
  CarDescriptionEditScreen: {
    screen: lazyScreen(() => import('./CarDescriptionEditScreen')),
    options: noHeader,
  },
  CarInsuranceEditScreen: { screen: lazyScreen(() => import('./CarInsuranceEditScreen')), options: noHeader },
  BookingDetailsScreen: {
    screen: lazyScreen(() => import('../hostRequests/BookingDetailsScreen')),
    options: noHeader,
  },
  ListingReservationScreen: {
    screen: lazyScreen(() => import('../hostRequests/ListingReservationScreen')),
    options: noHeader,
  },
  CarRejectedScreen: { screen: lazyScreen(() => import('./CarRejectedScreen')), options: noHeader },
  CarRejectedSubmissionScreen: {
    screen: lazyScreen(() => import('./CarRejectedSubmissionScreen')),
    options: noHeader,
  },
  ListingCarPreviewScreen: {
    screen: lazyScreen(() => import('./ListingCarPreviewScreen')),
    options: noHeader,
  },
  ListingPreviewImagesScreen: {
    screen: lazyScreen(() => import('./ListingPreviewImagesScreen')),
    options: noHeader,
  },
  PurchaseOrderScreen: {
    screen: lazyScreen(() => import('App/features/listingCreation/PurchaseOrderScreen')),
    options: noHeader,
  },
  ConfirmationScreen: {
    screen: lazyScreen(() => import('App/features/listingCreation/ConfirmationScreen')),
    options: noHeader,
  },
  TrackerScreen: {
    screen: lazyScreen(() => import('App/features/listingCreation/TrackerScreen')),
    options: noHeader,
  },
  CancellationRequestScreen: {
    screen: lazyScreen(() => import('../hostRequests/CancellationRequestScreen')),
    options: noHeader,
  },
  TrackersSelectScreen: {
    screen: lazyScreen(() => import('App/features/listingCreation/TrackersSelectScreen')),
    options: noHeader,
  },
  EditPricingScreen: { screen: lazyScreen(() => import('./EditPricingScreen')), options: noHeader },
  ListingStepScreen: {
    screen: lazyScreen(() => import('App/features/listingCreation/ListingStepScreen')),
    options: noHeader,
  },
  EditListingScreen: { screen: lazyScreen(() => import('./EditListingScreen')), options: noHeader },
  ManagePreferencesScreen: {
    screen: lazyScreen(() => import('./ManagePreferencesScreen')),
    options: noHeader,
  },
  CarPhotoEditScreen: { screen: lazyScreen(() => import('./CarPhotoEditScreen')), options: noHeader },
} satisfies RouteTable;
