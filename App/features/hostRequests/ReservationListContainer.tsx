/*
 * Connects a list of reservations to the store's request for answering them. The list comes from
 * the parent, and `submit` is passed down as the function that the answer buttons call.
 */
import type { Reservation } from 'App/services/records';
import { useAppDispatch } from 'App/state';
import ReservationActions from 'App/state/reservation';
import { useSubmit } from 'App/ui/useSubmit';
import type { UpdateReservationStatus } from './RequestAnswer';
import { ReservationList, type ReservationListType } from './ReservationList';

interface ReservationListContainerProps {
  list: readonly Reservation[];
  type: ReservationListType;
}

/** The host's bookings of one kind, with the means to answer new requests. */
export function ReservationListContainer({ list, type }: ReservationListContainerProps) {
  const dispatch = useAppDispatch();
  // One `isSending` serves the whole list, so it does not tell which request is being answered.
  const { isSending, submit } = useSubmit({
    send: async (...[id, status, reason]: Parameters<UpdateReservationStatus>) => {
      const outcome = await dispatch(ReservationActions.reservationPatchRequest({ id, status, reason }));
      // The guest may have taken the request back meanwhile.
      if (outcome.kind !== 'done') void dispatch(ReservationActions.reservationRequest());
      // Returned without waiting for the list to be read again, so `useSubmit` learns the outcome
      // of the answer and not of that read.
      return outcome;
    },
  });
  return (
    <ReservationList
      reservationList={list}
      type={type}
      loading={isSending}
      updateReservationStatus={submit}
    />
  );
}
