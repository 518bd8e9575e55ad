import { backHeader } from 'App/navigation/backHeader';
import { lazyScreen, type RouteTable } from 'App/navigation/lazyScreen';
import { landingHeader } from './landingHeader';
import type { RegistrationParams } from './RegistrationScreen';
import type { ResetParams } from './ResetPasswordScreen';
import type { OtpParams } from './useAccountCreation';
import type { PersonalParams } from './usePersonalStep';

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
