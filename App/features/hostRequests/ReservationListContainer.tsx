import { t } from 'App/base/translations/Translator';
import type { Reservation } from 'App/services/records';
import { useAppDispatch, useAppSelector } from 'App/state';
import ReservationActions from 'App/state/reservation';
import { useAnswer } from 'App/state/useAnswer';
import { showFlashMessage } from 'App/ui/flashMessage';
import type { UpdateReservationStatus } from './RequestAnswer';
import { ReservationList, type ReservationListType } from './ReservationList';

interface ReservationListContainerProps {
  list: readonly Reservation[];
  type: ReservationListType;
}

/** The host's bookings of one kind, with the means to answer new requests. */
export function ReservationListContainer({ list, type }: ReservationListContainerProps) {
  const reservation = useAppSelector((state) => state.reservation);
  const dispatch = useAppDispatch();
  const { isWaiting, send } = useAnswer(reservation, ({ error }) => {
    if (!error) return;
    showFlashMessage(t('network_error'), 'danger');
    // The guest may have taken the request back meanwhile.
    dispatch(ReservationActions.reservationRequest());
  });
  const updateReservationStatus: UpdateReservationStatus = (id, status, reason) =>
    send(ReservationActions.reservationPatchRequest({ id, status, reason }));
  return (
    <ReservationList
      reservationList={list}
      type={type}
      loading={isWaiting}
      updateReservationStatus={updateReservationStatus}
    />
  );
}
