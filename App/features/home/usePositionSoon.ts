import { getUserLocation } from 'App/context/location';
import type { Position } from 'App/services/records';
import { useAppSelector } from 'App/state';
import { useRef } from 'react';

const WAIT = 1500;

const after = (milliseconds: number) => new Promise<undefined>((done) => setTimeout(done, milliseconds));

/**
 * Where the member is, as far as that is soon known: a fix may take long, and somebody may leave the question for it
 * unanswered. `onFirstFix` hears of a first position that came too late for its caller.
 */
export function usePositionSoon(onFirstFix: () => void) {
  const saved = useAppSelector(({ location }) => location.location);
  const last = useRef(saved);

  const keep = (found: Position | null) => {
    const isFirst = found !== null && last.current === null;
    last.current = found ?? last.current;
    return isFirst;
  };

  return async (): Promise<Position | null> => {
    const fix = getUserLocation().catch(() => null);
    const found = await Promise.race([fix, after(WAIT)]);
    if (found !== undefined) {
      keep(found);
      return found;
    }
    fix.then((late) => keep(late) && onFirstFix());
    return last.current;
  };
}
