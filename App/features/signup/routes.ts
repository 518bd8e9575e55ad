import { lazyScreen, ownHeader, type RouteTable } from 'App/shell/navigation/lazyScreen';
import type { RegistrationParams } from './RegistrationScreen';
import type { ResetParams } from './ResetPasswordScreen';
import type { OtpParams } from './useAccountCreation';
import type { PersonalParams } from './usePersonalStep';

export const AuthScreens = {
  RegistrationScreen: {
    screen: lazyScreen<RegistrationParams>(() => import('./RegistrationScreen')),
    options: ownHeader,
  },
  PersonalDetailScreen: {
    screen: lazyScreen<PersonalParams>(() => import('./PersonalDetailScreen')),
    options: ownHeader,
  },
  OtpScreen: { screen: lazyScreen<OtpParams>(() => import('./OtpScreen')), options: ownHeader },
  LoginScreen: { screen: lazyScreen(() => import('./LoginScreen')), options: ownHeader },
  ForgetPasswordScreen: { screen: lazyScreen(() => import('./ForgetPasswordScreen')), options: ownHeader },
  ResetPasswordScreen: {
    screen: lazyScreen<ResetParams>(() => import('./ResetPasswordScreen')),
    options: ownHeader,
  },
} satisfies RouteTable;
