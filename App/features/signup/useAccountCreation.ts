import { APP_INFO } from 'App/base/appInfo';
import { useAuthContext } from 'App/context/auth';
import { useIsHere } from 'App/requests/useIsHere';
import { useSubmit } from 'App/requests/useSubmit';
import { logEvent as reportEvent, streamEvent } from 'App/services/analytics';
import type { ErrorBody, LoginResult } from 'App/services/records';
import type { Outcome } from 'App/services/refusal';
import { type RootState, useAppDispatch, useAppSelector } from 'App/state';
import AuthActions from 'App/state/auth';
import RegistrationActions, { type RegistrationBody, type RegistrationData } from 'App/state/registration';
import UserActions from 'App/state/user';
import { useState } from 'react';
import { useStore } from 'react-redux';
import type { SignUpEvent } from './deal';
import { finishRegistration, firstLogin, type SignUpType, useLostAccount } from './useLostAccount';

export interface OtpParams {
  type: SignUpType;
  accessToken?: string;
  provider?: string;
  logEvent?: SignUpEvent | null;
}

interface CodeProof {
  code: string;
  hash: string;
  deviceId: string;
}

/**
 * The request that creates the account. It holds only what belongs to this way of signing up: a password that somebody
 * else typed on this phone would open the new account.
 */
export function registrationBody(
  type: SignUpType,
  data: RegistrationData,
  proof: CodeProof,
): RegistrationBody {
  const { password, device, accessToken, provider, referralCode, ...person } = data;
  return {
    ...person,
    ...(type === 'social' ? { accessToken, provider } : { password, device }),
    ...(referralCode && { referralCode }),
    ...proof,
    otp: proof.code,
  };
}

interface CodeHandlers {
  /** The hash that the back end gave for the code it has sent; null when it has sent none. */
  getHash: () => Promise<string | null>;
  onRefused: (refusal: ErrorBody) => void;
}

/** Creates the account with the typed code and signs the person in, even if they have left the screen meanwhile. */
export function useAccountCreation({ type, logEvent }: OtpParams, { getHash, onRefused }: CodeHandlers) {
  const { signUp } = useAuthContext();
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const isHere = useIsHere();
  const data = useAppSelector(({ registration }) => registration.data) ?? {};
  const [isCreated, setCreated] = useState(false);
  const openLostAccount = useLostAccount(type, logEvent);

  const logIn = async (registered: LoginResult) => {
    const login = await dispatch(firstLogin(type, data));
    if (login.kind === 'cancelled') return;
    if (login.kind !== 'done') {
      // The registration's answer holds a sign-in, too: here it serves as the log-in's answer would.
      const { authSocialSuccess, authSuccess } = AuthActions;
      dispatch(type === 'social' ? authSocialSuccess(registered) : authSuccess(registered));
      dispatch(UserActions.userSet(registered));
    }
    await signUp(login.kind === 'done' ? login.data : registered);
  };

  const create = async (code: string): Promise<Outcome> => {
    const hash = await getHash();
    if (!hash || !isHere()) return { kind: 'cancelled' };
    const body = registrationBody(type, data, { code, hash, deviceId: APP_INFO.DEVICE_ID });
    // The address counts as lost until the answer is there: the app may be closed before.
    const { lostEmail } = store.getState().registration;
    dispatch(RegistrationActions.registrationLost(data.email ?? null));
    const created = await dispatch(RegistrationActions.registrationRequest(body));
    if (created.kind === 'refused') dispatch(RegistrationActions.registrationLost(lostEmail));
    if (created.kind !== 'done') return openLostAccount(created, data);
    finishRegistration(logEvent, data.provider);
    setCreated(true);
    await logIn(created.data);
    return created;
  };

  const { isSending, submit } = useSubmit({
    send: async (code: string) => {
      const outcome = await create(code);
      if (outcome.kind === 'refused' || outcome.kind === 'failed') {
        reportEvent({ key: 'otp_fail' }, ['firebase']);
        streamEvent({ data: { type: 'otp_fail' } });
      }
      return outcome;
    },
    onRefused,
  });
  return { isCreating: isSending, isLoggingIn: isSending && isCreated, create: submit };
}
