import { POLL_INTERVAL, useKeepFresh } from 'App/requests/useKeepFresh';
import { useAppDispatch, useAppSelector } from 'App/state';
import badge from 'App/state/badge';
import RentActions from 'App/state/rent';
import { useEffect, useState } from 'react';
import { awaitsAnswer } from './awaitsAnswer';
import { useReturnNews } from './useReturnNews';

const REQUESTS = { current: RentActions.rentRequest, past: RentActions.rentHistoryRequest };

/** How the load of one list stands. What was loaded before stays in the store meanwhile. */
export interface BookingsLoad {
  isLoading: boolean;
  /** The newest answer was a list: only then does an empty one mean that there are no bookings. */
  isKnown: boolean;
  load: () => Promise<void>;
}

function useLoad(which: keyof typeof REQUESTS) {
  const dispatch = useAppDispatch();
  const [isLoading, setLoading] = useState(true);
  const [isKnown, setKnown] = useState(false);
  const read = async (isQuiet: boolean) => {
    if (!isQuiet) setLoading(true);
    const { kind } = await dispatch(REQUESTS[which]());
    if (kind === 'cancelled') return;
    setLoading(false);
    if (kind === 'done' || !isQuiet) setKnown(kind === 'done');
  };
  return { isLoading, isKnown, load: () => read(false), refresh: () => read(true) };
}

/** Milliseconds. Beside the car, with a poor line, the bookings known already are worth more than a spinner. */
const PATIENCE = 2000;

/** Keeps the guest's bookings up to date. `isCovered` at each visit until the first answer, unless it takes long. */
export function useBookings(): Record<'current' | 'past', BookingsLoad> & { isCovered: boolean } {
  const dispatch = useAppDispatch();
  const [current, past] = [useLoad('current'), useLoad('past')];
  const [isSlow, setSlow] = useState(false);
  const isWaiting = current.isLoading && past.isLoading;
  const isAwaiting = useAppSelector(({ rent }) => rent.list.some(awaitsAnswer));
  // A host may have declined a request meanwhile: the tab counts the refunds that wait.
  const readWith = (...lists: Promise<void>[]) => Promise.all([dispatch(badge.badgeRequest()), ...lists]);
  useKeepFresh(() => readWith(current.refresh(), past.refresh()), {
    onVisit: () => readWith(current.load(), past.load()),
    every: isAwaiting && POLL_INTERVAL,
  });
  useReturnNews();
  useEffect(() => {
    if (!isWaiting) return setSlow(false);
    const timer = setTimeout(() => setSlow(true), PATIENCE);
    return () => clearTimeout(timer);
  }, [isWaiting]);
  return { current, past, isCovered: isWaiting && !isSlow };
}
