import { APP_INFO } from 'App/base/appInfo';
import { useAuthContext } from 'App/context/auth';
import { useIsHere } from 'App/requests/useIsHere';
import { useSubmit } from 'App/requests/useSubmit';
import { streamEvent, logEvent as tell } from 'App/services/analytics';
import type { ErrorBody, LoginResult } from 'App/services/records';
import type { Outcome } from 'App/services/refusal';
import { type RootState, useAppDispatch, useAppSelector } from 'App/state';
import RegistrationActions from 'App/state/registration';
import { useState } from 'react';
import { useStore } from 'react-redux';
import type { SignUpEvent } from './deal';
import { firstLogin, signedInBy } from './firstLogin';
import { registrationBody, type SignUpType } from './registrationBody';
import { tellRegistered } from './tellRegistered';
import { useLostAccount } from './useLostAccount';

export interface OtpParams {
  type: SignUpType;
  accessToken?: string;
  provider?: string;
  logEvent?: SignUpEvent | null;
}

interface Code {
  /** What belongs to the code that was sent; null when none was. */
  hash: () => Promise<string | null>;
  onRefused: (refusal: ErrorBody) => void;
}

/** Creates the account with the typed code, then signs it in, wherever the person has gone meanwhile. */
export function useAccountCreation({ type, logEvent }: OtpParams, { hash: sentHash, onRefused }: Code) {
  const { signUp } = useAuthContext();
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const isHere = useIsHere();
  const data = useAppSelector(({ registration }) => registration.data) ?? {};
  const [isCreated, setCreated] = useState(false);
  const ofLostAccount = useLostAccount(type, logEvent);

  const logIn = async (registered: LoginResult) => {
    const login = await dispatch(firstLogin(type, data));
    if (login.kind === 'cancelled') return;
    if (login.kind !== 'done') signedInBy(type, registered).forEach(dispatch);
    await signUp(login.kind === 'done' ? login.data : registered);
  };

  const create = async (code: string): Promise<Outcome> => {
    const hash = await sentHash();
    if (!hash || !isHere()) return { kind: 'cancelled' };
    const body = registrationBody(type, data, { code, hash, deviceId: APP_INFO.DEVICE_ID });
    // Until there is an answer: the app may be closed meanwhile.
    const { lostEmail } = store.getState().registration;
    dispatch(RegistrationActions.registrationLost(data.email ?? null));
    const created = await dispatch(RegistrationActions.registrationRequest(body));
    if (created.kind === 'refused') dispatch(RegistrationActions.registrationLost(lostEmail));
    if (created.kind !== 'done') return ofLostAccount(created, data);
    tellRegistered(logEvent, data.provider);
    setCreated(true);
    await logIn(created.data);
    return created;
  };

  const { isSending, submit } = useSubmit({
    send: async (code: string) => {
      const outcome = await create(code);
      if (outcome.kind === 'refused' || outcome.kind === 'failed') {
        tell({ key: 'otp_fail' }, ['firebase']);
        streamEvent({ data: { type: 'otp_fail' } });
      }
      return outcome;
    },
    onRefused,
  });
  return { isCreating: isSending, isLoggingIn: isSending && isCreated, create: submit };
}
