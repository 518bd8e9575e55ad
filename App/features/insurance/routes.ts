import { emptyHeader, lazyScreen, noHeader, type RouteTable } from 'App/navigation/lazyScreen';

export const InsuranceRoutes = {
  InsuranceHomeScreen: { screen: lazyScreen(() => import('./InsuranceHomeScreen')), options: noHeader },
  InsuranceCarScreen: { screen: lazyScreen(() => import('./InsuranceCarScreen')), options: noHeader },
  InsuranceCarOwnerScreen: {
    screen: lazyScreen(() => import('./InsuranceCarOwnerScreen')),
    options: noHeader,
  },
  InsuranceProductScreen: { screen: lazyScreen(() => import('./InsuranceProductScreen')), options: noHeader },
  InsuranceCoverageScreen: {
    screen: lazyScreen(() => import('./InsuranceCoverageScreen')),
    options: noHeader,
  },
  InsuranceAdditionalInfoScreen: {
    screen: lazyScreen(() => import('./InsuranceAdditionalInfoScreen')),
    options: noHeader,
  },
  InsuranceAddonScreen: { screen: lazyScreen(() => import('./InsuranceAddonScreen')), options: noHeader },
  InsuranceRoadTaxScreen: { screen: lazyScreen(() => import('./InsuranceRoadTaxScreen')), options: noHeader },
  InsuranceQuoteOverviewScreen: {
    screen: lazyScreen(() => import('./InsuranceQuoteOverviewScreen')),
    options: noHeader,
  },
  InsuranceWebViewScreen: { screen: lazyScreen(() => import('./InsuranceWebViewScreen')), options: noHeader },
  InsuranceBenefitsTestingScreen: {
    screen: lazyScreen(() => import('./InsuranceBenefitsTestingScreen')),
    options: noHeader,
  },
  InsuranceBenefitsDetailsScreen: {
    screen: lazyScreen(() => import('./InsuranceBenefitsDetailsScreen')),
    options: noHeader,
  },
  InsuranceCheckoutScreen: {
    screen: lazyScreen(() => import('./InsuranceCheckoutScreen')),
    options: noHeader,
  },
  InsurancePolicyDetailScreen: {
    screen: lazyScreen(() => import('./InsurancePolicyDetailScreen')),
    options: emptyHeader,
  },
  InsuranceRequestReplacemntCarScreen: {
    screen: lazyScreen(() => import('./InsuranceRequestReplacemntCarScreen')),
    options: noHeader,
  },
  InsuranceRequestSubmittedScreen: {
    screen: lazyScreen(() => import('./InsuranceRequestSubmittedScreen')),
    options: noHeader,
  },
  InsuranceSurveyScreen: {
    screen: lazyScreen(() => import('./InsuranceSurveyScreen')),
    options: emptyHeader,
  },
} satisfies RouteTable;
