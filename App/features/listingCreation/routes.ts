/*
 * Maps the route names of listing creation to their screens and header options. Each screen is
 * given as a function around `import()`, so its module is loaded when that function is called and
 * not with this table. Where params are declared, the type argument of `lazyScreen` ties the route
 * to what its screen reads.
 */
import type { OwnCarImagesParams } from 'App/domain/car/OwnCarImagesScreen';
import { backHeader } from 'App/navigation/backHeader';
import { lazyScreen, noHeader, type RouteTable } from 'App/navigation/lazyScreen';
import type { AdditionalProtectionParams } from './AdditionalProtectionScreen';
import type { ListingStepParams } from './ListingStepScreen';
import type {
  TrackerConfirmationParams,
  TrackerOrderParams,
  TrackerParams,
  TrackersSelectParams,
} from './params';

/** After each saved step it opens anew, above the screens of that step. */
const steps = {
  screen: lazyScreen<ListingStepParams>(() => import('./ListingStepScreen')),
  options: noHeader,
};

/**
 * One entry under two names, StepFiveStack and PurchaseOrderScreen. Both open the same screen,
 * which tells a fresh listing from a normal visit by `type` in its params and not by the route's
 * name.
 */
const trackerOrder = {
  screen: lazyScreen<TrackerOrderParams>(() => import('./PurchaseOrderScreen')),
  options: noHeader,
};

/**
 * The keys are the names that `openRoute` is called with, such as "PurchaseOrderScreen" and
 * "ConfirmationScreen", so renaming one means changing its callers too. The step names and
 * ListingStepScreen share the single `steps` entry, so a change to its options reaches all of
 * them. `satisfies` checks the table against `RouteTable` but keeps the exact keys and param types
 * for whoever imports it.
 */
export const ListingCreationRoutes = {
  /** No page leads here yet. */
  CancellationRequestScreen: {
    screen: lazyScreen(() => import('./CancellationRequestScreen')),
    options: noHeader,
  },
  StepOneStack: steps,
  StepTwoStack: steps,
  StepThreeStack: steps,
  StepFourStack: steps,
  StepFiveStack: trackerOrder,
  LocationScreen: { screen: lazyScreen(() => import('./LocationScreen')), options: backHeader },
  AboutCarScreen: { screen: lazyScreen(() => import('./AboutCarScreen')), options: backHeader },
  DescriptionScreen: { screen: lazyScreen(() => import('./DescriptionScreen')), options: backHeader },
  MoreDetailsScreen: { screen: lazyScreen(() => import('./MoreDetailsScreen')), options: backHeader },
  InsuranceScreen: { screen: lazyScreen(() => import('./InsuranceScreen')), options: backHeader },
  PricingScreen: { screen: lazyScreen(() => import('./PricingScreen')), options: backHeader },
  AvailibilityScreen: { screen: lazyScreen(() => import('./AvailibilityScreen')), options: backHeader },
  UploadPhotoScreen: { screen: lazyScreen(() => import('./UploadPhotoScreen')), options: backHeader },
  PreviewScreen: { screen: lazyScreen(() => import('./PreviewScreen')), options: noHeader },
  ListingImagesScreen: {
    screen: lazyScreen<OwnCarImagesParams>(() => import('App/domain/car/OwnCarImagesScreen')),
    options: noHeader,
  },
  AdditionalProtectionScreen: {
    screen: lazyScreen<AdditionalProtectionParams>(() => import('./AdditionalProtectionScreen')),
    options: backHeader,
  },
  CarGPSScreen: { screen: lazyScreen(() => import('./CarGPSScreen')), options: backHeader },
  PurchaseOrderScreen: trackerOrder,
  ConfirmationScreen: {
    screen: lazyScreen<TrackerConfirmationParams>(() => import('./ConfirmationScreen')),
    options: noHeader,
  },
  TrackerScreen: { screen: lazyScreen<TrackerParams>(() => import('./TrackerScreen')), options: noHeader },
  TrackersSelectScreen: {
    screen: lazyScreen<TrackersSelectParams>(() => import('./TrackersSelectScreen')),
    options: noHeader,
  },
  ListingStepScreen: steps,
} satisfies RouteTable;
