import { APP_INFO } from 'App/base/appInfo';
import { streamEvent, logEvent as tell } from 'App/services/analytics';
import { useAuthContext } from 'App/shell/auth';
import { type RootState, useAppSelector } from 'App/state';
import AuthActions from 'App/state/auth';
import RegistrationActions, { type RegistrationSliceState } from 'App/state/registration';
import { useAnswer } from 'App/state/useAnswer';
import { useState } from 'react';
import { forgetAppleName } from './appleName';
import type { SignUpEvent } from './deal';
import type { Notice } from './OtpNotice';
import { registrationBody, type SignUpType } from './registrationBody';
import { emailEnding, socialEnding, useLateSignIn, useSignIn } from './useSignIn';

export interface OtpParams {
  type: SignUpType;
  accessToken?: string;
  provider?: string;
  logEvent?: SignUpEvent | null;
}

function failure({ refused, errorMessage }: RegistrationSliceState): Notice {
  if (errorMessage && refused) return { text: errorMessage, isError: true };
  return { tKey: refused ? 'otp_wrong' : 'network_error', isError: true };
}

/** The new account's first sign-in. Without a status, the form was filled in anew while the request still runs. */
function createdAccount({ registration: { fetching, status, payload } }: RootState) {
  if (fetching || !status) return undefined;
  return payload && 'token' in payload ? payload : null;
}

/** Creates the account, then signs it in. The two can fail apart: an account that exists is not created again. */
export function useAccountCreation(params: OtpParams, notify: (notice: Notice) => void) {
  const { type, accessToken = '', provider = '', logEvent } = params;
  const { signUp } = useAuthContext();
  const registration = useAppSelector((state) => state.registration);
  const { email = '', password = '' } = registration.data ?? {};
  const [isLoginRefused, setLoginRefused] = useState(false);

  const signIn = useSignIn<unknown>(type === 'social' ? socialEnding : emailEnding, ({ result }) => {
    if (result) signUp(result);
    else setLoginRefused(true);
  });
  const logIn = () =>
    signIn.send(
      type === 'social'
        ? AuthActions.authSocialRequest({ provider, accessToken })
        : AuthActions.authRequest({ email, password, grant_type: 'password' }),
    );

  const tellRegistered = () => {
    tell({ key: 'registered', data: logEvent }, ['firebase']);
    streamEvent({ data: { type: 'registered', ...logEvent } });
    if (provider === 'apple') forgetAppleName();
  };

  const creation = useAnswer(registration, (answer) => {
    if (answer.status !== 'success') {
      notify(failure(answer));
      tell({ key: 'otp_fail' }, ['firebase']);
      return streamEvent({ data: { type: 'otp_fail' } });
    }
    tellRegistered();
    logIn();
  });
  useLateSignIn(creation.isWaiting, createdAccount, (result) => {
    tellRegistered();
    signUp(result);
  });

  return {
    isCreating: creation.isWaiting,
    isLoggingIn: signIn.isWaiting,
    isLoginRefused,
    logIn,
    create: (code: string, hash: string) => {
      const proof = { code, hash, deviceId: APP_INFO.DEVICE_ID };
      creation.send(
        RegistrationActions.registrationRequest(registrationBody(type, registration.data ?? {}, proof)),
      );
    },
  };
}
