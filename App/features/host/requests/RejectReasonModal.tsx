/*
 * Fits the shared sheet of reasons to a host who declines a booking, with the late fee shown
 * inside it. The list of reasons follows the country from the app's context, not one taken from
 * the booking.
 */
import { useCountry } from 'App/context/country';
import { LateFee } from 'App/domain/booking/LateFee';
import { ReasonSheet } from 'App/domain/booking/ReasonSheet';
import type { Id } from 'App/services/records';
import { rejectReasons } from './rejectReasons';

interface RejectReasonModalProps {
  bookingId: Id;
  visible: boolean;
  /**
   * Receives the reason as text, not the row that was picked.
   */
  rejectReservation: (reason: string) => void;
  closeRejectionModal: () => void;
}

/** Asks a host why they decline; what becomes of the reason is the caller's business. */
export const RejectReasonModal = (props: RejectReasonModalProps) => (
  <ReasonSheet
    bookingId={props.bookingId}
    visible={props.visible}
    title="reject_title"
    button="reject_btn"
    reasons={rejectReasons(useCountry().code)}
    submit={props.rejectReservation}
    hideModal={props.closeRejectionModal}
  >
    <LateFee />
  </ReasonSheet>
);
