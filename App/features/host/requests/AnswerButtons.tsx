/*
 * Draws the two answers to a booking request and the window that asks for a reason. Accepting
 * calls straight back to the caller, while declining opens the window first, and the reason given
 * there goes to `reject`. The hook for lost windows is exported, since a caller with a window of
 * its own needs the same word to the host when the request disappears under it.
 */
import { useT } from 'App/base/translations/Translator';
import type { Id } from 'App/services/records';
import { Button } from 'App/ui/buttons/Button';
import { SendingPlace } from 'App/ui/forms/SubmitButton';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RejectReasonModal } from './RejectReasonModal';

interface AnswerButtonsProps {
  bookingId: Id;
  /** An answer is on its way. */
  loading: boolean;
  /**
   * Called on the press itself: a caller who wants a confirmation has to ask for it here.
   */
  accept: () => void;
  reject: (reason: string) => void;
}

/** Yes, or no with a reason. */
export function AnswerButtons({ bookingId, loading, accept, reject }: AnswerButtonsProps) {
  const [showRejectionPopup, setShowRejectionPopup] = useState(false);
  useWordOnLostWindow(showRejectionPopup);
  return (
    <>
      <SendingPlace isSending={loading} height={HEIGHT}>
        <View style={styles.buttons}>
          <Button
            small
            whiteText
            title="accept_btn"
            icon={Images.whiteTick}
            onPress={accept}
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
      <RejectReasonModal
        bookingId={bookingId}
        visible={showRejectionPopup}
        rejectReservation={(reason) => {
          // The window closes without waiting for the outcome. Left open, it would count as lost
          // once the answered request left the page, and the host would read 'request_over' after
          // their own answer.
          reject(reason);
          setShowRejectionPopup(false);
        }}
        closeRejectionModal={() => setShowRejectionPopup(false)}
      />
    </>
  );
}

/** When the guest takes the request back, the window with its question goes too: tells the host why. */
export function useWordOnLostWindow(isOpen: boolean) {
  const t = useT();
  const latest = useRef({ isOpen, t });
  // Renewed on every render, because the cleanup below belongs to the first render and would
  // otherwise see the `isOpen` of that time.
  latest.current = { isOpen, t };
  // With no dependencies the cleanup waits for the unmount, so a window that the host closes
  // themselves causes no message.
  useEffect(
    () => () => {
      if (latest.current.isOpen) showFlashMessage(latest.current.t('request_over'), 'warning');
    },
    [],
  );
}

/**
 * Shared by the buttons and the place that `SendingPlace` takes up, so that both stay equally
 * high.
 */
const HEIGHT = 36;

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 8 },
  button: { flex: 1, height: HEIGHT, borderRadius: 8 },
  icon: { left: 12, width: 18, height: 18 },
  label: { paddingLeft: Metrics.section },
  accept: { backgroundColor: Colors.accepted },
  decline: { borderColor: Colors.darkGreyLighter },
});
