/*
 * Maps the route names of verification to screens that are imported through lazyScreen, with the
 * header each one gets. The three capture routes load the same screen, which tells the documents
 * apart by the screen parameter, not by the route. The end of the flow and the pages outside it go
 * without the back header.
 */
import { backHeader } from 'App/navigation/backHeader';
import { lazyScreen, noHeader, type RouteTable } from 'App/navigation/lazyScreen';
import type { CaptureParams, KycFlowParams, OnboardingParams } from './types';

/**
 * The names of the capture routes and of KycSuccessScreen are also written out in nextStep.ts, so
 * rename them in both places. With satisfies the table is checked but keeps its exact keys.
 */
export const KycRoutes = {
  OnboardingKycScreen: {
    screen: lazyScreen<OnboardingParams>(() => import('./OnboardingKycScreen')),
    options: noHeader,
  },
  OnboardingKycSelfieIcPassport: {
    screen: lazyScreen<CaptureParams>(() => import('./OnboardingKycCaptureScreen')),
    options: backHeader,
  },
  OnboardingKycIcPassport: {
    screen: lazyScreen<CaptureParams>(() => import('./OnboardingKycCaptureScreen')),
    options: backHeader,
  },
  OnboardingKycLicense: {
    screen: lazyScreen<CaptureParams>(() => import('./OnboardingKycCaptureScreen')),
    options: backHeader,
  },
  KycSuccessScreen: {
    screen: lazyScreen<KycFlowParams>(() => import('./KycSuccessScreen')),
    options: noHeader,
  },
  KycSurveyScreen: { screen: lazyScreen(() => import('./KycSurveyScreen')), options: noHeader },
  /** No page leads here yet. */
  VerificationSuccessScreen: {
    screen: lazyScreen(() => import('./VerificationSuccessScreen')),
    options: noHeader,
  },
  KycScreen: { screen: lazyScreen(() => import('./KycScreen')), options: noHeader },
  /** No page leads here yet. */
  AccountKyc: { screen: lazyScreen(() => import('./KycScreen')), options: noHeader },
  KycIncomplete: { screen: lazyScreen(() => import('./KycIncomplete')), options: noHeader },
  KycPending: { screen: lazyScreen(() => import('./KycPending')), options: noHeader },
} satisfies RouteTable;
