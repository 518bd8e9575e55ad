import type { HttpResponse } from 'App/platform/http/types';
import type { ErrorBody } from 'App/services/records';
import { refusalOf } from 'App/services/refusal';
import { useEffect, useRef, useState } from 'react';
import { SOON, useKeepFresh } from './useKeepFresh';

interface Loaded<T, E> {
  /** The newest good answer: a failed reload takes nothing away. */
  data: T | null;
  isLoading: boolean;
  /** The latest request came to nothing; `load` tries again. */
  isFailed: boolean;
  /** The service's own no to the latest request. */
  refusal: E | null;
}

/**
 * Loads for one screen what no other screen shares. `of` names what is asked for: with each new one the screen starts
 * anew. With null nothing is asked until `load` is called. An answer never replaces a newer one, and nothing happens
 * after the screen has gone.
 */
export function useLoaded<T, E = ErrorBody>(
  ask: () => Promise<HttpResponse<T, E>>,
  of: string | number | null = 'screen',
) {
  const start: Loaded<T, E> = { data: null, isLoading: of !== null, isFailed: false, refusal: null };
  const [state, setState] = useState(start);
  const [shownOf, setShownOf] = useState(of);
  /** Numbers of requests over all that was ever asked for: the newest, the one in `data`, and the `load` under way. */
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

  /** Shows that it loads, and what came of it. Answers with what came, or null. */
  const load = (): Promise<T | null> => {
    const numbers = requests.current;
    numbers.asked += 1;
    numbers.loading = numbers.asked;
    setState((now) => ({ ...now, isLoading: true, isFailed: false, refusal: null }));
    return send(numbers.asked);
  };
  /** The same for `useKeepFresh`: shows new data, and nothing else. */
  const refresh = (): Promise<T | null> => {
    requests.current.asked += 1;
    return send(requests.current.asked);
  };

  useEffect(() => {
    if (of !== null) void load();
    // What is still under way belongs to a screen, or to a car, that is gone.
    return () => {
      requests.current.shown = requests.current.asked + 1;
    };
  }, [of]);

  return { ...state, load, refresh };
}

/** `useLoaded` for what changes while the page is open. `isChanging` says whether another person may change it now. */
export function useFreshlyLoaded<T>(
  ask: () => Promise<HttpResponse<T>>,
  isChanging: (data: T | null) => boolean = () => false,
) {
  const loaded = useLoaded<T, unknown>(ask);
  useKeepFresh(loaded.refresh, { every: !loaded.isLoading && isChanging(loaded.data) && SOON });
  return loaded;
}
