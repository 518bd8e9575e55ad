import { lazyScreen, ownHeader, type RouteTable } from 'App/shell/navigation/lazyScreen';

export const AuthScreens = {
  RegistrationScreen: { screen: lazyScreen(() => import('./RegistrationScreen')), options: ownHeader },
  PersonalDetailScreen: { screen: lazyScreen(() => import('./PersonalDetailScreen')), options: ownHeader },
  OtpScreen: { screen: lazyScreen(() => import('./OtpScreen')), options: ownHeader },
  LoginScreen: { screen: lazyScreen(() => import('./LoginScreen')), options: ownHeader },
  ForgetPasswordScreen: { screen: lazyScreen(() => import('./ForgetPasswordScreen')), options: ownHeader },
  ResetPasswordScreen: { screen: lazyScreen(() => import('./ResetPasswordScreen')), options: ownHeader },
} satisfies RouteTable;
