/*
 * Lists the sign-up, log-in and password screens, each with its header options, in tables keyed by
 * route name. The screens are reached through import() callbacks and their parameter types through
 * type-only imports, so loading this module does not load the screens themselves. An ordinary
 * import of a screen here would undo that.
 */
import { backHeader } from 'App/navigation/backHeader';
import { lazyScreen, noHeader, type RouteTable } from 'App/navigation/lazyScreen';
import { landingHeader } from './landingHeader';
import type { PartnerParams } from './PartnerLinkScreen';
import type { RegistrationParams } from './RegistrationScreen';
import type { ResetParams } from './ResetPasswordScreen';
import type { OtpParams } from './useAccountCreation';
import type { PersonalParams } from './usePersonalStep';

/**
 * With satisfies the table is checked against RouteTable but keeps its own exact type, so the
 * route names and each screen's parameters stay known to the compiler.
 */
export const AuthScreens = {
  RegistrationScreen: {
    screen: lazyScreen<RegistrationParams>(() => import('./RegistrationScreen')),
    options: backHeader,
  },
  PersonalDetailScreen: {
    screen: lazyScreen<PersonalParams>(() => import('./PersonalDetailScreen')),
    options: backHeader,
  },
  OtpScreen: { screen: lazyScreen<OtpParams>(() => import('./OtpScreen')), options: backHeader },
  LoginScreen: { screen: lazyScreen(() => import('./LoginScreen')), options: backHeader },
  ForgetPasswordScreen: { screen: lazyScreen(() => import('./ForgetPasswordScreen')), options: backHeader },
  ResetPasswordScreen: {
    screen: lazyScreen<ResetParams>(() => import('./ResetPasswordScreen')),
    options: landingHeader,
  },
} satisfies RouteTable;

/**
 * Created once and shared by the two tables below, so both routes show the same component.
 */
const PartnerLinkScreen = lazyScreen<PartnerParams>(() => import('./PartnerLinkScreen'));

export const DodiScreens = {
  DodiHomeScreen: { screen: PartnerLinkScreen, options: noHeader },
} satisfies RouteTable;

export const InsuranceScreens = {
  InsuranceWelcomeScreen: { screen: PartnerLinkScreen, options: noHeader },
} satisfies RouteTable;
