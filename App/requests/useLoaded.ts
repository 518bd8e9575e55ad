import type { HttpResponse } from 'App/platform/http/types';
import type { ErrorBody } from 'App/services/records';
import { refusalOf } from 'App/services/refusal';
import { useEffect, useRef, useState } from 'react';
import { POLL_INTERVAL, useKeepFresh } from './useKeepFresh';

interface Loaded<T, E> {
  /** The newest good answer. It stays when a later request fails. */
  data: T | null;
  isLoading: boolean;
  /** The latest `load` has failed; calling it again tries again. */
  isFailed: boolean;
  /** What the back end says when it refuses the latest `load`. */
  refusal: E | null;
}

/**
 * Loads data that only one screen needs. `of` names what it is about, such as the car's id: when it changes, the old
 * data goes and the new is loaded. With null nothing is loaded until `load` is called. A late answer never replaces a
 * newer one.
 */
export function useLoaded<T, E = ErrorBody>(
  ask: () => Promise<HttpResponse<T, E>>,
  of: string | number | null = 'screen',
) {
  const start: Loaded<T, E> = { data: null, isLoading: of !== null, isFailed: false, refusal: null };
  const [state, setState] = useState(start);
  const [shownOf, setShownOf] = useState(of);
  /** Numbers of requests: the newest, the one whose answer is in `data`, and the `load` under way, or 0. */
  const requests = useRef({ asked: 0, shown: 0, loading: 0 });
  const newestAsk = useRef(ask);
  newestAsk.current = ask;

  if (shownOf !== of) {
    setShownOf(of);
    setState(start);
  }

  const send = async (request: number): Promise<T | null> => {
    const numbers = requests.current;
    const answer = await newestAsk.current();
    if (request < numbers.shown) return null;
    if (answer.ok) {
      numbers.shown = request;
      if (numbers.loading <= request) numbers.loading = 0;
      setState({ data: answer.data, isLoading: numbers.loading > 0, isFailed: false, refusal: null });
      return answer.data;
    }
    if (numbers.loading !== request) return null;
    numbers.loading = 0;
    const refusal = refusalOf<E>(answer);
    setState((now) => ({ ...now, isLoading: false, isFailed: refusal === null, refusal }));
    return null;
  };

  /** Loads with `isLoading`, `isFailed` and `refusal`. Answers with the data, or null. */
  const load = (): Promise<T | null> => {
    const numbers = requests.current;
    numbers.asked += 1;
    numbers.loading = numbers.asked;
    setState((now) => ({ ...now, isLoading: true, isFailed: false, refusal: null }));
    return send(numbers.asked);
  };
  /** Loads without them: for `useKeepFresh`, where nobody waits for the answer. */
  const refresh = (): Promise<T | null> => {
    requests.current.asked += 1;
    return send(requests.current.asked);
  };

  useEffect(() => {
    if (of !== null) void load();
    // Ignores the answers that are still to come: they are about another car, or for a screen that has closed.
    return () => {
      requests.current.shown = requests.current.asked + 1;
    };
  }, [of]);

  return { ...state, load, refresh };
}

/** `useLoaded` for data that must stay up to date. `isChanging` says whether another person may change it now. */
export function useFreshlyLoaded<T>(
  ask: () => Promise<HttpResponse<T>>,
  isChanging: (data: T | null) => boolean = () => false,
) {
  const loaded = useLoaded<T, unknown>(ask);
  useKeepFresh(loaded.refresh, { every: !loaded.isLoading && isChanging(loaded.data) && POLL_INTERVAL });
  return loaded;
}
