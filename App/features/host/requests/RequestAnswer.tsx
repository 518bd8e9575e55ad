/*
 * Joins the answer buttons to the function that sends an answer, with a confirmation in between
 * for a yes. A no needs none, since the window for the reason already stands in its way. Both
 * answers are logged as they are given.
 */
import { logEvent } from 'App/services/analytics';
import type { Id } from 'App/services/records';
import { ConfirmDialog } from 'App/ui/windows/ConfirmDialog';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnswerButtons, useWordOnLostWindow } from './AnswerButtons';
import { type Answer, useIsAnswering } from './useRequestAnswer';

/**
 * The reason goes with a rejection; an acceptance passes null.
 */
export type UpdateReservationStatus = (id: Id, status: Answer, reason: string | null) => void;

interface RequestAnswerProps {
  id: Id;
  loading: boolean;
  updateReservationStatus: UpdateReservationStatus;
}

/** Among other cards: the host says yes after a confirmation only. */
export function RequestAnswer({ id, loading, updateReservationStatus }: RequestAnswerProps) {
  // Looked up by booking, beside the caller's `loading`: either of them is enough to show the
  // buttons as busy.
  const isAnswering = useIsAnswering(id);
  const [showConfirmPopup, setShowConfirmPopup] = useState(false);
  // Covers the confirmation window; `AnswerButtons` does the same for its window with the reasons.
  useWordOnLostWindow(showConfirmPopup);
  const accept = () => {
    // Nothing is awaited here: the window closes and the event is logged as soon as the answer is
    // handed over, so the event counts the host's choice, not its outcome.
    updateReservationStatus(id, 'accepted', null);
    setShowConfirmPopup(false);
    logEvent({ key: 'booking_accepted' }, ['appsflyer']);
  };
  // Has no window to close, as `AnswerButtons` closes its own.
  const reject = (reason: string) => {
    updateReservationStatus(id, 'rejected', reason);
    logEvent({ key: 'booking_getsRejected', data: { id, reason } }, ['leanplum']);
  };
  return (
    <View style={styles.answer}>
      <AnswerButtons
        bookingId={id}
        loading={loading || isAnswering}
        accept={() => setShowConfirmPopup(true)}
        reject={reject}
      />
      <ConfirmDialog
        visible={showConfirmPopup}
        hideModal={() => setShowConfirmPopup(false)}
        title="confirm_accept_booking"
        noBtn
        noBtnText="cancel_btn"
        btnText="confirm_btn"
        onConfirmation={accept}
      />
    </View>
  );
}

const styles = StyleSheet.create({ answer: { paddingHorizontal: 15 } });
