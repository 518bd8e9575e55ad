import type { HttpResponse } from 'App/platform/http/types';
import { useEffect, useRef, useState } from 'react';

interface Newest<T> {
  data: T | null;
  /** The latest request failed. */
  isFailed: boolean;
}

/** Later than any request: nobody looks any more. */
const GONE = Number.POSITIVE_INFINITY;

/** Keeps the newest good answer: a failed reload takes nothing away, and an answer never replaces a newer one. */
export function useNewest<T>(ask: () => Promise<HttpResponse<T>>) {
  const [state, setState] = useState<Newest<T>>({ data: null, isFailed: false });
  const asked = useRef(0);
  const shown = useRef(0);
  useEffect(() => {
    shown.current = 0;
    return () => {
      shown.current = GONE;
    };
  }, []);

  const load = async () => {
    if (shown.current === GONE) return;
    asked.current += 1;
    const request = asked.current;
    setState((state) => (state.isFailed ? { ...state, isFailed: false } : state));
    const answer = await ask();
    if (request < shown.current) return;
    if (answer.ok) shown.current = request;
    const isFailed = !answer.ok && request === asked.current;
    setState(({ data }) => ({ data: answer.ok ? answer.data : data, isFailed }));
  };
  return { ...state, load };
}
