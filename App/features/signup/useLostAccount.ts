import { useAuthContext } from 'App/context/auth';
import { useIsHere } from 'App/requests/useIsHere';
import type { Outcome } from 'App/services/refusal';
import { type RootState, useAppDispatch } from 'App/state';
import type { RegistrationData } from 'App/state/registration';
import { useStore } from 'react-redux';
import type { SignUpEvent } from './deal';
import { firstLogin } from './firstLogin';
import type { SignUpType } from './registrationBody';
import { tellRegistered } from './tellRegistered';

/**
 * A registration can reach the service although its answer is lost. Its address and number then count as taken, by the
 * very person who types them. Before anybody is told so, this signs them in to that account, if it opens with the same
 * data. It takes the answer that stopped them, and gives back what is left to be said.
 */
export function useLostAccount(type: SignUpType, logEvent: SignUpEvent | null | undefined) {
  const { signUp } = useAuthContext();
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const isHere = useIsHere();

  return async (answer: Outcome, data: RegistrationData): Promise<Outcome> => {
    const isLost = store.getState().registration.lostEmail === data.email;
    if (answer.kind === 'done' || !isLost || !isHere()) return answer;
    const login = await dispatch(firstLogin(type, data));
    if (login.kind === 'refused') return answer;
    if (login.kind !== 'done') return login;
    tellRegistered(logEvent, data.provider);
    void signUp(login.data);
    return { kind: 'cancelled' };
  };
}
