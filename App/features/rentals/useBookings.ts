import { useT } from 'App/base/translations/Translator';
import { POLL_INTERVAL, useKeepFresh } from 'App/requests/useKeepFresh';
import type { Id } from 'App/services/records';
import { type RootState, useAppDispatch, useAppSelector } from 'App/state';
import badge from 'App/state/badge';
import RentActions from 'App/state/rent';
import { useIsInView } from 'App/ui/pages/useIsInView';
import { showMessage } from 'App/ui/windows/flashMessage';
import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { awaitsAnswer } from './bookingStages';

/** Milliseconds. Beside the car, with a poor line, the bookings of the last visit help more than a spinner. */
const LONGEST_COVER = 2000;

/**
 * Keeps the guest's bookings up to date. `isCovered`: at each visit a spinner covers the old lists until the first answer,
 * but not for long.
 */
export function useBookings(): Record<'current' | 'past', BookingsLoad> & { isCovered: boolean } {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const [current, past] = [useLoad('current'), useLoad('past')];
  const [isSlow, setSlow] = useState(false);
  const isWaiting = current.isLoading && past.isLoading;
  const isAwaiting = useAppSelector(({ rent }) => rent.list.some(awaitsAnswer));
  // A host may have declined a request meanwhile, and the tab's badge counts the refunds that wait for the guest's choice.
  const readWith = (...lists: Promise<void>[]) => Promise.all([dispatch(badge.badgeRequest()), ...lists]);
  // Members of many years have hundreds of past bookings: too many to read every few seconds.
  const refresh = async () => {
    await current.refresh();
    if (!past.isKnown || store.getState().rent.isHistoryOld) await past.refresh();
  };
  useKeepFresh(() => readWith(refresh()), {
    onVisit: () => readWith(current.load(), past.load()),
    every: isAwaiting && POLL_INTERVAL,
  });
  useReturnMessage();
  useEffect(() => {
    if (!isWaiting) return setSlow(false);
    const timer = setTimeout(() => setSlow(true), LONGEST_COVER);
    return () => clearTimeout(timer);
  }, [isWaiting]);
  return { current, past, isCovered: isWaiting && !isSlow };
}

const REQUESTS = { current: RentActions.rentRequest, past: RentActions.rentHistoryRequest };

/** How loading one list goes. The store keeps the list of the last time meanwhile. */
export interface BookingsLoad {
  isLoading: boolean;
  /** The last answer was a list. Only then does an empty list mean that there are no bookings. */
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

/** Says that the host has confirmed the return: otherwise the card of the trip would vanish without a word. */
function useReturnMessage() {
  const t = useT();
  const isInView = useIsInView();
  const { list, history } = useAppSelector((state) => state.rent);
  const returning = useRef(new Set<Id>()).current;
  useEffect(() => {
    // The other pages of the app say so themselves.
    if (!isInView) return returning.clear();
    for (const { id, status } of list) if (status === 'return_car') returning.add(id);
    const returned = history.find(({ id, status }) => status === 'completed' && returning.delete(id));
    if (returned && !returned.reviews.renter) showMessage({ message: t('return_confirmed') });
  }, [list, history, isInView]);
}
