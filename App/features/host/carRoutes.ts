import { lazyScreen, noHeader, type RouteTable } from 'App/navigation/lazyScreen';

export const HostCarsRoutes = {
  HostCarsScreen: { screen: lazyScreen(() => import('./HostCarsScreen')), options: noHeader },
  ManageListingScreen: { screen: lazyScreen(() => import('./ManageListingScreen')), options: noHeader },
  EditAvailabilityScreen: { screen: lazyScreen(() => import('./EditAvailabilityScreen')), options: noHeader },
  CarDetailsEditScreen: { screen: lazyScreen(() => import('./CarDetailsEditScreen')), options: noHeader },
  CustomiseCarScreen: { screen: lazyScreen(() => import('./CustomiseCarScreen')), options: noHeader },
  CarDescriptionEditScreen: {
    screen: lazyScreen(() => import('./CarDescriptionEditScreen')),
    options: noHeader,
  },
  CarInsuranceEditScreen: { screen: lazyScreen(() => import('./CarInsuranceEditScreen')), options: noHeader },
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
  EditPricingScreen: { screen: lazyScreen(() => import('./EditPricingScreen')), options: noHeader },
  EditListingScreen: { screen: lazyScreen(() => import('./EditListingScreen')), options: noHeader },
  ManagePreferencesScreen: {
    screen: lazyScreen(() => import('./ManagePreferencesScreen')),
    options: noHeader,
  },
  CarPhotoEditScreen: { screen: lazyScreen(() => import('./CarPhotoEditScreen')), options: noHeader },
} satisfies RouteTable;
