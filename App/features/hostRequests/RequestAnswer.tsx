/*
 * Offers the two buttons that answer a booking request and the window that each of them opens
 * first. Pressing a button only sets a flag; the answer leaves through `updateReservationStatus`
 * once the host confirms or submits a reason. Sending itself, and what follows from its outcome,
 * belongs to the caller, who reports progress back through `loading`.
 */
import { logEvent } from 'App/services/analytics';
import type { Id } from 'App/services/records';
import { Button } from 'App/ui/Button';
import { ConfirmDialog } from 'App/ui/ConfirmDialog';
import { SendingPlace } from 'App/ui/SubmitButton';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RejectReasonModal } from './RejectReasonModal';

/**
 * Returns nothing to this component, so it cannot wait for the outcome here. `reason` is null when
 * accepting and a text when declining.
 */
export type UpdateReservationStatus = (
  id: Id,
  status: 'accepted' | 'rejected',
  reason: string | null,
) => void;

interface RequestAnswerProps {
  id: Id;
  loading: boolean;
  updateReservationStatus: UpdateReservationStatus;
}

/** The host says yes, after a confirmation, or no, with a reason. */
export function RequestAnswer({ id, loading, updateReservationStatus }: RequestAnswerProps) {
  // Two separate flags, one per window; closing a window without an answer only resets its flag.
  const [showConfirmPopup, setShowConfirmPopup] = useState(false);
  const [showRejectionPopup, setShowRejectionPopup] = useState(false);
  // Runs only from the confirmation, never from the accept button itself. The event records that
  // the host said yes, as the outcome is not known at this point.
  const accept = () => {
    updateReservationStatus(id, 'accepted', null);
    setShowConfirmPopup(false);
    logEvent({ key: 'booking_accepted' }, ['appsflyer']);
  };
  // The reason goes out unchanged, both with the answer and with the event.
  const reject = (reason: string) => {
    updateReservationStatus(id, 'rejected', reason);
    logEvent({ key: 'booking_getsRejected', data: { id, reason } }, ['leanplum']);
    setShowRejectionPopup(false);
  };
  return (
    <>
      <SendingPlace isSending={loading} height={HEIGHT}>
        <View style={styles.buttons}>
          <Button
            small
            whiteText
            title="accept_btn"
            icon={Images.whiteTick}
            onPress={() => setShowConfirmPopup(true)}
            iconStyles={styles.icon}
            textStyles={styles.label}
            buttonStyles={[styles.button, styles.accept]}
          />
          <Button
            small
            outline
            title="decline_btn"
            icon={Images.crossGrey}
            onPress={() => setShowRejectionPopup(true)}
            iconStyles={styles.icon}
            textStyles={styles.label}
            buttonStyles={[styles.button, styles.decline]}
          />
        </View>
      </SendingPlace>
      <ConfirmDialog
        visible={showConfirmPopup}
        hideModal={() => setShowConfirmPopup(false)}
        title="confirm_accept_booking"
        noBtn
        noBtnText="cancel_btn"
        btnText="confirm_btn"
        onConfirmation={accept}
      />
      <RejectReasonModal
        visible={showRejectionPopup}
        rejectReservation={reject}
        closeRejectionModal={() => setShowRejectionPopup(false)}
      />
    </>
  );
}

/**
 * Shared by the buttons and `SendingPlace`, so both are given the same height. It must stay above
 * `styles`, which reads it as soon as the module is evaluated; the component reads it only when
 * rendering.
 */
const HEIGHT = 36;

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 8, paddingHorizontal: 15 },
  button: { flex: 1, height: HEIGHT, borderRadius: 8 },
  icon: { left: 12, width: 18, height: 18 },
  label: { paddingLeft: Metrics.section },
  accept: { backgroundColor: Colors.accepted },
  decline: { borderColor: Colors.darkGreyLighter },
});
