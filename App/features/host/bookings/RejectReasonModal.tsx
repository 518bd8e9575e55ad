/*
 * Fills the general reason sheet with the texts for declining a booking, the reasons that apply in
 * the current country and a note on the late fee. It keeps no state: the caller decides when it is
 * visible and receives the chosen reason.
 */
import { useCountry } from 'App/context/country';
import { LateFee } from 'App/domain/booking/LateFee';
import { ReasonSheet } from 'App/domain/booking/ReasonSheet';
import { reasonsFor } from 'App/domain/booking/reasonTables';
import type { Id } from 'App/services/records';

interface RejectReasonModalProps {
  bookingId: Id;
  visible: boolean;
  rejectReservation: (reason: string) => void;
  closeRejectionModal: () => void;
}

/** Asks a host why they decline. The caller sends the reason. */
export const RejectReasonModal = (props: RejectReasonModalProps) => (
  <ReasonSheet
    bookingId={props.bookingId}
    visible={props.visible}
    title="reject_title"
    button="reject_btn"
    reasons={reasonsFor('reject', useCountry().code)}
    submit={props.rejectReservation}
    hideModal={props.closeRejectionModal}
  >
    <LateFee />
  </ReasonSheet>
);
