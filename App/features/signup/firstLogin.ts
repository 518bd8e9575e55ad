import type { LoginResult } from 'App/services/records';
import AuthActions from 'App/state/auth';
import type { RegistrationData } from 'App/state/registration';
import UserActions from 'App/state/user';
import type { SignUpType } from './registrationBody';

/** Logs in to the account that was made of this data. */
export function firstLogin(type: SignUpType, data: RegistrationData) {
  const { email = '', password = '', provider = '', accessToken = '' } = data;
  return type === 'social'
    ? AuthActions.authSocialRequest({ provider, accessToken })
    : AuthActions.authRequest({ email, password, grant_type: 'password' });
}

/** The registration's own answer signs in as well: these do with it what a log-in's answer does. */
export const signedInBy = (type: SignUpType, registered: LoginResult) => [
  type === 'social' ? AuthActions.authSocialSuccess(registered) : AuthActions.authSuccess(registered),
  UserActions.userSet(registered),
];
