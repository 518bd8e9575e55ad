import { awaitsHost, REASON_TO_COME } from 'App/domain/inspection/awaitsHost';
import { onAppPhase } from 'App/platform/appState';
import { onNetworkBack } from 'App/platform/network';
import { useNextLooks } from 'App/requests/useNextLooks';
import { useAppDispatch, useAppSelector } from 'App/state';
import badge from 'App/state/badge';
import RentActions from 'App/state/rent';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { useReturnNews } from './useReturnNews';

const REQUESTS = { current: RentActions.rentRequest, past: RentActions.rentHistoryRequest };

/** How the load of one list stands. What was loaded before stays in the store meanwhile. */
export interface BookingsLoad {
  isLoading: boolean;
  /** The newest answer was a list: only then does an empty one mean that there are no bookings. */
  isKnown: boolean;
  load: () => void;
  /** The same without a sign of it. */
  look: () => Promise<void>;
}

function useLoad(which: keyof typeof REQUESTS): BookingsLoad {
  const dispatch = useAppDispatch();
  const [isLoading, setLoading] = useState(true);
  const [isKnown, setKnown] = useState(false);
  const look = useCallback(async () => {
    const { kind } = await dispatch(REQUESTS[which]());
    if (kind === 'cancelled') return;
    setLoading(false);
    setKnown(kind === 'done');
  }, [dispatch, which]);
  const load = useCallback(() => {
    setLoading(true);
    void look();
  }, [look]);
  return { isLoading, isKnown, load, look };
}

/** Milliseconds. Beside the car, with a poor line, the bookings known already are worth more than a spinner. */
const PATIENCE = 2000;

/** Reads the guest's bookings at each visit. `isCovered` until the first answer, unless it takes long. */
export function useBookings() {
  const dispatch = useAppDispatch();
  const [current, past] = [useLoad('current'), useLoad('past')];
  const [isSlow, setSlow] = useState(false);
  const isWaiting = current.isLoading && past.isLoading;
  const awaitsAnswer = useAppSelector(({ rent }) =>
    rent.list.some((booking) => awaitsHost(booking) || booking.reason === REASON_TO_COME),
  );
  const look = useCallback(() => {
    // A host may have declined a request meanwhile.
    dispatch(badge.badgeRequest());
    return Promise.all([current.look(), past.look()]);
  }, [current.look, past.look, dispatch]);
  useFocusEffect(
    useCallback(() => {
      current.load();
      past.load();
      dispatch(badge.badgeRequest());
      const ends = [
        onNetworkBack(() => void look()),
        onAppPhase((phase) => phase === 'active' && void look()),
      ];
      return () => {
        for (const end of ends) end();
      };
    }, [current.load, past.load, look, dispatch]),
  );
  useReturnNews();
  useNextLooks(look, awaitsAnswer);
  useEffect(() => {
    if (!isWaiting) return setSlow(false);
    const timer = setTimeout(() => setSlow(true), PATIENCE);
    return () => clearTimeout(timer);
  }, [isWaiting]);
  return { current, past, isCovered: isWaiting && !isSlow };
}
