import { lazyScreen, noHeader, ownHeader, type RouteTable } from 'App/navigation/lazyScreen';

export const ListingCreationRoutes = {
  StepOneStack: { screen: lazyScreen(() => import('./StepOneStack')), options: noHeader },
  StepTwoStack: { screen: lazyScreen(() => import('./StepTwoStack')), options: noHeader },
  StepThreeStack: { screen: lazyScreen(() => import('./StepThreeStack')), options: noHeader },
  StepFourStack: { screen: lazyScreen(() => import('./StepFourStack')), options: noHeader },
  StepFiveStack: { screen: lazyScreen(() => import('./StepFiveStack')), options: noHeader },
  LocationScreen: { screen: lazyScreen(() => import('./LocationScreen')), options: ownHeader },
  AboutCarScreen: { screen: lazyScreen(() => import('./AboutCarScreen')), options: ownHeader },
  DescriptionScreen: { screen: lazyScreen(() => import('./DescriptionScreen')), options: ownHeader },
  MoreDetailsScreen: { screen: lazyScreen(() => import('./MoreDetailsScreen')), options: ownHeader },
  InsuranceScreen: { screen: lazyScreen(() => import('./InsuranceScreen')), options: ownHeader },
  PricingScreen: { screen: lazyScreen(() => import('./PricingScreen')), options: ownHeader },
  AvailibilityScreen: { screen: lazyScreen(() => import('./AvailibilityScreen')), options: ownHeader },
  UploadPhotoScreen: { screen: lazyScreen(() => import('./UploadPhotoScreen')), options: ownHeader },
  PreviewScreen: { screen: lazyScreen(() => import('./PreviewScreen')), options: noHeader },
  ListingImagesScreen: { screen: lazyScreen(() => import('./ListingImagesScreen')), options: ownHeader },
  AdditionalProtectionScreen: {
    screen: lazyScreen(() => import('./AdditionalProtectionScreen')),
    options: ownHeader,
  },
  CarGPSScreen: { screen: lazyScreen(() => import('./CarGPSScreen')), options: ownHeader },
  PurchaseOrderScreen: { screen: lazyScreen(() => import('./PurchaseOrderScreen')), options: noHeader },
  ConfirmationScreen: { screen: lazyScreen(() => import('./ConfirmationScreen')), options: noHeader },
  TrackerScreen: { screen: lazyScreen(() => import('./TrackerScreen')), options: noHeader },
  TrackersSelectScreen: { screen: lazyScreen(() => import('./TrackersSelectScreen')), options: noHeader },
  ListingStepScreen: { screen: lazyScreen(() => import('./ListingStepScreen')), options: noHeader },
} satisfies RouteTable;
