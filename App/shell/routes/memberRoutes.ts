import { CommonRoutes } from 'App/features/account/commonRoutes';
import { AccountRoutes } from 'App/features/account/routes';
import { WheelMateRoutes } from 'App/features/chauffeur/routes';
import AppTab from 'App/features/home/AppTab';
import { HostCarsRoutes } from 'App/features/hostCars/routes';
import { InsuranceRoutes } from 'App/features/insurance/routes';
import { PaymentRoutes } from 'App/features/payments/routes';
import { RentRoutes } from 'App/features/rentals/routes';
import { ExploreRoutes } from 'App/features/search/routes';
import { KycRoutes } from 'App/features/verification/routes';
import type { SignInState } from 'App/shell/auth';
import { noHeader, type RouteTable } from 'App/shell/navigation/lazyScreen';

export const memberRoutes = {
  AppTab: { screen: AppTab, options: noHeader },
  ...ExploreRoutes,
  ...AccountRoutes,
  ...PaymentRoutes,
  ...RentRoutes,
  ...HostCarsRoutes,
  ...KycRoutes,
  ...WheelMateRoutes,
  ...InsuranceRoutes,
  ...CommonRoutes,
} satisfies RouteTable;

/** The first screen after each kind of sign-in. */
export function firstMemberRoute({
  isNewUser,
  isDodiUser,
  isInsuranceUser,
}: SignInState): keyof typeof memberRoutes {
  if (isNewUser || isDodiUser) return 'OnboardingKycScreen';
  return isInsuranceUser ? 'InsuranceHomeScreen' : 'AppTab';
}
