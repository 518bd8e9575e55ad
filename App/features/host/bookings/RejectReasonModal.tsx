import { useCountry } from 'App/context/country';
import { LateFee } from 'App/domain/booking/LateFee';
import { ReasonSheet } from 'App/domain/booking/ReasonSheet';
import { REASON_TABLES, type ReasonRow } from 'App/domain/booking/reasonTables';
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
    reasons={rejectReasons(useCountry().code)}
    submit={props.rejectReservation}
    hideModal={props.closeRejectionModal}
  >
    <LateFee />
  </ReasonSheet>
);

/** The back end knows these reasons by exactly these texts. */
const USUAL_REASONS: readonly ReasonRow[] = [
  {
    key: 'trip_delayed',
    label: 'trip_delayed',
    reason: 'Car is not available - previous trip delayed',
  },
  {
    key: 'under maintenance',
    label: 'under_maintenance',
    reason: 'Car is not available - under maintenance',
  },
  {
    key: 'changed_mind',
    label: 'changed_mind_regarding_availability',
    reason: 'I change my mind regarding my car’s availability',
  },
  { key: 'contact', label: 'unable_to_contact_the_guest', reason: 'Unable to contact the guest' },
  { key: 'delivery', label: 'unable_to_arrange_delivery', reason: 'Unable to arrange delivery' },
  {
    key: 'not_comfortable',
    label: 'not_comfortable_with_the_booking',
    reason: 'I’m not comfortable with the booking.',
  },
  { key: 'others', label: 'others', reason: 'Others' },
];

export const rejectReasons = (country: string | undefined): readonly ReasonRow[] =>
  REASON_TABLES.reject[country ?? ''] ?? USUAL_REASONS;
