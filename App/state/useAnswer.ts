import { useEffect, useState } from 'react';
import { useAppDispatch } from './index';
import type { AnyAction } from './kit';

/**
 * Calls `onAnswer` once for each request that this screen sent through a slice. The slice's state alone does not tell
 * a second refusal from the first.
 */
export function useAnswer<Slice extends { fetching: boolean | null }>(
  slice: Slice,
  onAnswer: (slice: Slice) => void,
  /** An answer that comes meanwhile waits. */
  isListening = true,
) {
  const dispatch = useAppDispatch();
  const [isSent, setSent] = useState(false);

  useEffect(() => {
    if (!isSent || !isListening || slice.fetching) return;
    setSent(false);
    onAnswer(slice);
  }, [slice, isSent, isListening]);

  return {
    isWaiting: isSent && slice.fetching === true,
    send: (request: AnyAction) => {
      dispatch(request);
      setSent(true);
    },
  };
}
