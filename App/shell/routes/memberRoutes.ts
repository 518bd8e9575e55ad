/*
 * Gathers the screens of the member features into one table and picks the screen that a sign-in
 * starts with. The table serves as a value, from which the navigator registers its screens, and as
 * a type, whose names are merged into the Routes of the openRoute module. A screen added to one of
 * the spread tables therefore reaches both without a change here.
 */
import type { SignInState } from 'App/context/auth';
import { AccountRoutes } from 'App/features/account/routes';
import { CarDetailsRoutes } from 'App/features/carDetails/routes';
import { WheelMateRoutes } from 'App/features/chauffeur/routes';
import { CheckoutRoutes } from 'App/features/checkout/routes';
import { HomeRoutes } from 'App/features/home/routes';
import { HostCarsRoutes } from 'App/features/host/routes';
import { InspectionRoutes } from 'App/features/inspection/routes';
import { InsuranceRoutes } from 'App/features/insurance/routes';
import { ListingCreationRoutes } from 'App/features/listingCreation/routes';
import { PaymentRoutes } from 'App/features/payments/routes';
import { RentRoutes } from 'App/features/rentals/routes';
import { ExploreRoutes } from 'App/features/search/routes';
import { ConsentRoutes } from 'App/features/signup/consentRoutes';
import { KycRoutes } from 'App/features/verification/routes';
import { WalletStack } from 'App/features/wallet';
import { noHeader, type RouteTable } from 'App/navigation/lazyScreen';
import AppTab, { type MemberTabs } from '../tabs/AppTab';

/**
 * `satisfies` checks the entries but keeps their exact names, which `keyof MemberRoutes` relies
 * on. Where two spread tables share a name, the later one wins.
 */
export const memberRoutes = {
  AppTab: { screen: AppTab, options: noHeader },
  ...AccountRoutes,
  ...CarDetailsRoutes,
  ...WheelMateRoutes,
  ...CheckoutRoutes,
  ...HomeRoutes,
  ...HostCarsRoutes,
  ...InspectionRoutes,
  ...InsuranceRoutes,
  ...ListingCreationRoutes,
  ...PaymentRoutes,
  ...RentRoutes,
  ...ExploreRoutes,
  ...ConsentRoutes,
  ...KycRoutes,
  wallet: { screen: WalletStack, options: noHeader },
} satisfies RouteTable;

type MemberRoutes = typeof memberRoutes;

/** The first screen after each kind of sign-in. */
export function firstMemberRoute({
  isNewUser,
  isDodiUser,
  isInsuranceUser,
}: SignInState): keyof MemberRoutes {
  // The order matters when several marks are set: a new user who is also an insurance user starts
  // with OnboardingKycScreen.
  if (isNewUser || isDodiUser) return 'OnboardingKycScreen';
  return isInsuranceUser ? 'InsuranceHomeScreen' : 'AppTab';
}

declare module 'App/navigation/openRoute' {
  interface Routes extends MemberRoutes, MemberTabs {}
  interface Tabs extends MemberTabs {}
}
