/*
 * Registers the insurance screens by name, with the module that draws them and the header they
 * get. Each module is imported inside a function, so it is not loaded by reading this table, and
 * the parameter types come in through type-only imports, which leave nothing behind at run time.
 * The type given to `lazyScreen` states what a screen has to be opened with:
 * `InsuranceBenefitsDetailsScreen`, for example, takes the `PolicyBenefit` that a card in
 * `BenefitList` passes to `openRoute`.
 */
import { backHeader } from 'App/navigation/backHeader';
import { lazyScreen, noHeader, type RouteTable } from 'App/navigation/lazyScreen';
import type { PolicyBenefit } from 'App/services/records/insurance';
import type { InsurancePolicyParams } from './InsurancePolicyDetailScreen';
import type { ClaimSubmittedParams } from './InsuranceRequestSubmittedScreen';
import type {
  AdditionalInfoParams,
  AddonParams,
  CarParams,
  CheckoutParams,
  CoverageParams,
  DocumentParams,
  OverviewParams,
  ProductParams,
  RoadTaxParams,
} from './params';

/**
 * The keys are the names that screens are opened by, so renaming one means changing its callers
 * too, and the spelling of `InsuranceRequestReplacemntCarScreen` has to be kept in both places.
 * `InsurancePolicyDetailScreen` is the one entry that uses `backHeader`. `satisfies` checks the
 * table against `RouteTable` but keeps the exact names and parameter types, which an annotation
 * would widen.
 */
export const InsuranceRoutes = {
  InsuranceHomeScreen: { screen: lazyScreen(() => import('./InsuranceHomeScreen')), options: noHeader },
  InsuranceCarScreen: {
    screen: lazyScreen<CarParams>(() => import('./InsuranceCarScreen')),
    options: noHeader,
  },
  InsuranceCarOwnerScreen: {
    screen: lazyScreen<CarParams>(() => import('./InsuranceCarOwnerScreen')),
    options: noHeader,
  },
  InsuranceProductScreen: {
    screen: lazyScreen<ProductParams>(() => import('./InsuranceProductScreen')),
    options: noHeader,
  },
  InsuranceCoverageScreen: {
    screen: lazyScreen<CoverageParams>(() => import('./InsuranceCoverageScreen')),
    options: noHeader,
  },
  InsuranceAdditionalInfoScreen: {
    screen: lazyScreen<AdditionalInfoParams>(() => import('./InsuranceAdditionalInfoScreen')),
    options: noHeader,
  },
  InsuranceAddonScreen: {
    screen: lazyScreen<AddonParams>(() => import('./InsuranceAddonScreen')),
    options: noHeader,
  },
  /** No page leads here yet. */
  InsuranceRoadTaxScreen: {
    screen: lazyScreen<RoadTaxParams>(() => import('./InsuranceRoadTaxScreen')),
    options: noHeader,
  },
  InsuranceQuoteOverviewScreen: {
    screen: lazyScreen<OverviewParams>(() => import('./InsuranceQuoteOverviewScreen')),
    options: noHeader,
  },
  InsuranceWebViewScreen: {
    screen: lazyScreen<DocumentParams>(() => import('./InsuranceWebViewScreen')),
    options: noHeader,
  },
  /** No page leads here yet. */
  InsuranceBenefitsTestingScreen: {
    screen: lazyScreen(() => import('./InsuranceBenefitsTestingScreen')),
    options: noHeader,
  },
  InsuranceBenefitsDetailsScreen: {
    screen: lazyScreen<PolicyBenefit>(() => import('./InsuranceBenefitsDetailsScreen')),
    options: noHeader,
  },
  InsuranceCheckoutScreen: {
    screen: lazyScreen<CheckoutParams>(() => import('./InsuranceCheckoutScreen')),
    options: noHeader,
  },
  InsurancePolicyDetailScreen: {
    screen: lazyScreen<InsurancePolicyParams>(() => import('./InsurancePolicyDetailScreen')),
    options: backHeader,
  },
  InsuranceRequestReplacemntCarScreen: {
    screen: lazyScreen<PolicyBenefit>(() => import('./InsuranceRequestReplacemntCarScreen')),
    options: noHeader,
  },
  InsuranceRequestSubmittedScreen: {
    screen: lazyScreen<ClaimSubmittedParams>(() => import('./InsuranceRequestSubmittedScreen')),
    options: noHeader,
  },
  /** No page leads here yet. */
  InsuranceSurveyScreen: {
    screen: lazyScreen(() => import('./InsuranceSurveyScreen')),
    options: noHeader,
  },
} satisfies RouteTable;
