import type { HttpResponse } from 'App/platform/http/types';
import type { ErrorBody } from 'App/services/records';
import { refusalOf } from 'App/services/refusal';
import { useEffect, useRef, useState } from 'react';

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
  /** Counts requests over all that was ever asked for. */
  const requests = useRef({ asked: 0, shown: 0 });
  const newestAsk = useRef(ask);
  newestAsk.current = ask;

  if (shownOf !== of) {
    setShownOf(of);
    setState(start);
  }

  /** Answers with what came, or null. */
  const load = async (): Promise<T | null> => {
    const counts = requests.current;
    counts.asked += 1;
    const request = counts.asked;
    setState((now) => ({ ...now, isLoading: true, isFailed: false, refusal: null }));
    const answer = await newestAsk.current();
    if (request < counts.shown) return null;
    if (answer.ok) counts.shown = request;
    const isLoading = request !== counts.asked;
    if (answer.ok) {
      setState({ data: answer.data, isLoading, isFailed: false, refusal: null });
      return answer.data;
    }
    if (isLoading) return null;
    const refusal = refusalOf<E>(answer);
    setState((now) => ({ ...now, isLoading, isFailed: refusal === null, refusal }));
    return null;
  };

  useEffect(() => {
    if (of !== null) void load();
    // What is still under way belongs to a screen, or to a car, that is gone.
    return () => {
      requests.current.shown = requests.current.asked + 1;
    };
  }, [of]);

  return { ...state, load };
}
