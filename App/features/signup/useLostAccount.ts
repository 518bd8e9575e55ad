import { useAuthContext } from 'App/context/auth';
import { useIsHere } from 'App/requests/useIsHere';
import { logEvent as reportEvent, streamEvent } from 'App/services/analytics';
import type { Outcome } from 'App/services/refusal';
import { type RootState, useAppDispatch } from 'App/state';
import AuthActions from 'App/state/auth';
import type { RegistrationData } from 'App/state/registration';
import { useStore } from 'react-redux';
import type { SignUpEvent } from './deal';
import { removeAppleName } from './socialData';

/** By e-mail and password, or with a Facebook or Apple account. */
export type SignUpType = 'normal' | 'social';

/** The log-in to the account that was made of this data. */
export function firstLogin(type: SignUpType, data: RegistrationData) {
  const { email = '', password = '', provider = '', accessToken = '' } = data;
  return type === 'social'
    ? AuthActions.authSocialRequest({ provider, accessToken })
    : AuthActions.authRequest({ email, password, grant_type: 'password' });
}

/** Call once the account exists. */
export function finishRegistration(event: SignUpEvent | null | undefined, provider: string | undefined) {
  reportEvent({ key: 'registered', data: event }, ['firebase']);
  streamEvent({ data: { type: 'registered', ...event } });
  if (provider === 'apple') void removeAppleName();
}

/**
 * When the answer to a registration gets lost, the account may exist. Who then tries again would read that their own
 * address or number is taken. So each step calls the function that this hook answers with before it says anything, and
 * hands it the outcome that stopped the person. The function tries to log in with what they typed. If the account opens,
 * it signs them in and answers "cancelled"; otherwise it answers with the outcome to tell them.
 */
export function useLostAccount(type: SignUpType, event: SignUpEvent | null | undefined) {
  const { signUp } = useAuthContext();
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const isHere = useIsHere();

  return async (outcome: Outcome, data: RegistrationData): Promise<Outcome> => {
    const isLost = store.getState().registration.lostEmail === data.email;
    if (outcome.kind === 'done' || !isLost || !isHere()) return outcome;
    const login = await dispatch(firstLogin(type, data));
    if (login.kind === 'refused') return outcome;
    if (login.kind !== 'done') return login;
    finishRegistration(event, data.provider);
    void signUp(login.data);
    return { kind: 'cancelled' };
  };
}
