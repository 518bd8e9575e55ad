import type { ErrorBody, LoginResult } from 'App/services/records';
import { type RootState, useAppSelector } from 'App/state';
import type { AuthSliceState } from 'App/state/auth';
import { useAnswer } from 'App/state/useAnswer';
import { useEffect, useRef } from 'react';
import { useStore } from 'react-redux';

export type Ending<Refusal> =
  { result: LoginResult; refusal?: null } | { result: null; refusal: Refusal | null };
type EndingOf<Refusal> = (auth: AuthSliceState) => Ending<Refusal>;

export const emailEnding: EndingOf<ErrorBody> = ({ payload, data }) =>
  payload ? { result: payload } : { result: null, refusal: data };

export const socialEnding: EndingOf<ErrorBody> = ({ socialLogin, socailMeta }) =>
  socialLogin && socialLogin !== 'earlier' ? { result: socialLogin } : { result: null, refusal: socailMeta };

/**
 * A person who leaves while the answer is under way asked to be signed in all the same. `resultOf` gives undefined until
 * the answer is there.
 */
export function useLateSignIn(
  isWaiting: boolean,
  resultOf: (state: RootState) => LoginResult | null | undefined,
  enter: (result: LoginResult) => void,
) {
  const store = useStore<RootState>();
  const latest = useRef({ isWaiting, enter });
  latest.current = { isWaiting, enter };

  useEffect(
    () => () => {
      if (!latest.current.isWaiting) return;
      const stop = store.subscribe(() => {
        const result = resultOf(store.getState());
        if (result === undefined) return;
        stop();
        if (result) latest.current.enter(result);
      });
    },
    [],
  );
}

/** Signs in through the state, which keeps who is signed in, and tells how each request of this screen ended. */
export function useSignIn<Refusal>(
  endingOf: EndingOf<Refusal>,
  onEnd: (ending: Ending<Refusal>) => void,
  isListening?: boolean,
) {
  const auth = useAppSelector((state) => state.auth);
  const answer = useAnswer(auth, (ended) => onEnd(endingOf(ended)), isListening);
  useLateSignIn(
    answer.isWaiting,
    (state) => (state.auth.fetching ? undefined : endingOf(state.auth).result),
    (result) => onEnd({ result }),
  );
  return answer;
}
