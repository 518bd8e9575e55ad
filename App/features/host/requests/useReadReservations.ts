import { useT } from 'App/base/translations/Translator';
import { useAppDispatch, useAppSelector } from 'App/state';
import ReservationActions from 'App/state/reservation';
import { showFlashMessage } from 'App/ui/windows/flashMessage';

/** Requests that nobody answers are turned down: a host must know when the list on the screen is an old one. */
export function useReadReservations(): () => Promise<void> {
  const t = useT();
  const dispatch = useAppDispatch();
  const hasList = useAppSelector(({ reservation }) => reservation.list !== null);
  return async () => {
    const { kind } = await dispatch(ReservationActions.reservationRequest());
    if (hasList && (kind === 'failed' || kind === 'refused')) showFlashMessage(t('list_is_old'), 'warning');
  };
}
