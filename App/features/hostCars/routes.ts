import { lazyScreen, noHeader, ownHeader, type RouteTable } from 'App/shell/navigation/lazyScreen';

export const HostCarsRoutes = {
  HostCarsScreen: { screen: lazyScreen(() => import('./HostCarsScreen')), options: noHeader },
  ManageListingScreen: { screen: lazyScreen(() => import('./ManageListingScreen')), options: noHeader },
  EditAvailabilityScreen: { screen: lazyScreen(() => import('./EditAvailabilityScreen')), options: noHeader },
  StepOneStack: { screen: lazyScreen(() => import('../listing/StepOneStack')), options: noHeader },
  StepTwoStack: { screen: lazyScreen(() => import('../listing/StepTwoStack')), options: noHeader },
  StepThreeStack: { screen: lazyScreen(() => import('../listing/StepThreeStack')), options: noHeader },
  StepFourStack: { screen: lazyScreen(() => import('../listing/StepFourStack')), options: noHeader },
  StepFiveStack: { screen: lazyScreen(() => import('../listing/StepFiveStack')), options: noHeader },
  LocationScreen: { screen: lazyScreen(() => import('../listing/LocationScreen')), options: ownHeader },
  CarDetailsEditScreen: { screen: lazyScreen(() => import('./CarDetailsEditScreen')), options: noHeader },
  AboutCarScreen: { screen: lazyScreen(() => import('../listing/AboutCarScreen')), options: ownHeader },
  DescriptionScreen: { screen: lazyScreen(() => import('../listing/DescriptionScreen')), options: ownHeader },
  MoreDetailsScreen: { screen: lazyScreen(() => import('../listing/MoreDetailsScreen')), options: ownHeader },
  InsuranceScreen: { screen: lazyScreen(() => import('../listing/InsuranceScreen')), options: ownHeader },
  PricingScreen: { screen: lazyScreen(() => import('../listing/PricingScreen')), options: ownHeader },
  AvailibilityScreen: {
    screen: lazyScreen(() => import('../listing/AvailibilityScreen')),
    options: ownHeader,
  },
  UploadPhotoScreen: { screen: lazyScreen(() => import('../listing/UploadPhotoScreen')), options: ownHeader },
  PreviewScreen: { screen: lazyScreen(() => import('../listing/PreviewScreen')), options: noHeader },
  ListingImagesScreen: {
    screen: lazyScreen(() => import('../listing/ListingImagesScreen')),
    options: ownHeader,
  },
  AdditionalProtectionScreen: {
    screen: lazyScreen(() => import('../listing/AdditionalProtectionScreen')),
    options: ownHeader,
  },
  CarGPSScreen: { screen: lazyScreen(() => import('../listing/CarGPSScreen')), options: ownHeader },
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
    screen: lazyScreen(() => import('../listing/PurchaseOrderScreen')),
    options: noHeader,
  },
  ConfirmationScreen: {
    screen: lazyScreen(() => import('../listing/ConfirmationScreen')),
    options: noHeader,
  },
  TrackerScreen: { screen: lazyScreen(() => import('../listing/TrackerScreen')), options: noHeader },
  CancellationRequestScreen: {
    screen: lazyScreen(() => import('../hostRequests/CancellationRequestScreen')),
    options: noHeader,
  },
  TrackersSelectScreen: {
    screen: lazyScreen(() => import('../listing/TrackersSelectScreen')),
    options: noHeader,
  },
  EditPricingScreen: { screen: lazyScreen(() => import('./EditPricingScreen')), options: noHeader },
  ListingStepScreen: { screen: lazyScreen(() => import('../listing/ListingStepScreen')), options: noHeader },
  EditListingScreen: { screen: lazyScreen(() => import('./EditListingScreen')), options: noHeader },
  ManagePreferencesScreen: {
    screen: lazyScreen(() => import('./ManagePreferencesScreen')),
    options: noHeader,
  },
  CarPhotoEditScreen: { screen: lazyScreen(() => import('./CarPhotoEditScreen')), options: noHeader },
} satisfies RouteTable;
