import { useT } from 'App/base/translations/Translator';
import { useAppDispatch, useAppSelector } from 'App/state';
import ReservationActions from 'App/state/reservation';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { useCallback, useRef } from 'react';

/** Requests that nobody answers are turned down: a host must know when the list on the screen is an old one. */
export function useReadReservations(): () => Promise<void> {
  const t = useT();
  const dispatch = useAppDispatch();
  const hasList = useAppSelector(({ reservation }) => reservation.list !== null);
  const latest = useRef({ t, hasList });
  latest.current = { t, hasList };
  return useCallback(async () => {
    const { kind } = await dispatch(ReservationActions.reservationRequest());
    const { t: say, hasList: isOld } = latest.current;
    if (isOld && (kind === 'failed' || kind === 'refused')) showFlashMessage(say('list_is_old'), 'warning');
  }, [dispatch]);
}
