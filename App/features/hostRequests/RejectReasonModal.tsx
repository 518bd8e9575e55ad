import { LateFee } from 'App/features/rentals/actions/LateFee';
import { ReasonSheet } from 'App/features/rentals/actions/ReasonSheet';
import { useCountry } from 'App/shell/country';
import { rejectReasons } from './rejectReasons';

interface RejectReasonModalProps {
  visible: boolean;
  rejectReservation: (reason: string) => void;
  closeRejectionModal: () => void;
}

/** Asks a host why they decline; what becomes of the reason is the caller's business. */
export const RejectReasonModal = (props: RejectReasonModalProps) => (
  <ReasonSheet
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
