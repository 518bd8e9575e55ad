/*
 * Supplies the list with the means to answer: `useRequestAnswer` sends, and is given the function
 * that reads the bookings again.
 */
import type { Reservation } from 'App/services/records';
import { ReservationList, type ReservationListType } from './ReservationList';
import { useReadReservations } from './useReadReservations';
import { useRequestAnswer } from './useRequestAnswer';

interface ReservationListContainerProps {
  list: readonly Reservation[];
  type: ReservationListType;
}

/** The host's bookings of one kind, with the means to answer new requests. */
export function ReservationListContainer({ list, type }: ReservationListContainerProps) {
  const readAgain = useReadReservations();
  // Called once for the whole list, so its cards share one `isSending`.
  const { isSending, submit } = useRequestAnswer({ readAgain });
  return (
    <ReservationList
      reservationList={list}
      type={type}
      loading={isSending}
      updateReservationStatus={submit}
    />
  );
}
