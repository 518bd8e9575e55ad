import type { ErrorBody, LoginResult, SocialRefusal } from 'App/services/records';
import { useAppSelector } from 'App/state';
import type { AuthSliceState } from 'App/state/auth';
import { useAnswer } from './useAnswer';

export type Ending<Refusal> =
  { result: LoginResult; refusal?: null } | { result: null; refusal: Refusal | null };
type EndingOf<Refusal> = (auth: AuthSliceState) => Ending<Refusal>;

export const emailEnding: EndingOf<ErrorBody> = ({ payload, data }) =>
  payload ? { result: payload } : { result: null, refusal: data };

export const socialEnding: EndingOf<SocialRefusal> = ({ socialLogin, socailMeta }) =>
  socialLogin && socialLogin !== 'earlier' ? { result: socialLogin } : { result: null, refusal: socailMeta };

/** Signs in through the state, which keeps who is signed in, and tells how each request of this screen ended. */
export function useSignIn<Refusal>(
  endingOf: EndingOf<Refusal>,
  onEnd: (ending: Ending<Refusal>) => void,
  isListening?: boolean,
) {
  const auth = useAppSelector((state) => state.auth);
  return useAnswer(auth, (answer) => onEnd(endingOf(answer)), isListening);
}
