/*
 * Lets a host answer a request, on its own page or in a list. `AnswerButtons` accepts at once and
 * asks for a reason before it declines; `CardAnswerButtons` wraps it and puts a confirmation
 * before accepting. Neither sends anything itself: the answer goes to the owner's callback, and
 * the owner says through `loading` when one is under way. Both watch their own window with
 * `useExplainLostWindow`, which speaks up if the window vanishes while open.
 */
import { useT } from 'App/base/translations/Translator';
import { logEvent } from 'App/services/analytics';
import type { Id } from 'App/services/records';
import { Button } from 'App/ui/buttons/Button';
import { SendingPlace } from 'App/ui/forms/SubmitButton';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { ConfirmDialog } from 'App/ui/windows/ConfirmDialog';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RejectReasonModal } from './RejectReasonModal';
import { type Answer, useIsAnswering } from './useRequestAnswer';

interface AnswerButtonsProps {
  bookingId: Id;
  /** An answer is being sent. */
  loading: boolean;
  /**
   * Called by the press itself. An owner that wants a confirmation first opens it from here, as
   * the card does.
   */
  accept: () => void;
  reject: (reason: string) => void;
}

/** The host accepts a request, or declines it with a reason. */
export function AnswerButtons({ bookingId, loading, accept, reject }: AnswerButtonsProps) {
  const [showRejectionPopup, setShowRejectionPopup] = useState(false);
  useExplainLostWindow(showRejectionPopup);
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
          // The window is closed in the same handler as the answer. If the answer then removes the
          // buttons, no window counts as open, and the host isn't told that the request is over.
          reject(reason);
          setShowRejectionPopup(false);
        }}
        closeRejectionModal={() => setShowRejectionPopup(false)}
      />
    </>
  );
}

/**
 * The reason is null for an acceptance and the host's text for a refusal.
 */
export type UpdateReservationStatus = (id: Id, status: Answer, reason: string | null) => void;

interface CardAnswerButtonsProps {
  id: Id;
  loading: boolean;
  updateReservationStatus: UpdateReservationStatus;
}

/** In a list, a wrong tap is easy: there the host confirms before a request is accepted. */
export function CardAnswerButtons({ id, loading, updateReservationStatus }: CardAnswerButtonsProps) {
  // Joined with `loading` below, so the buttons also give way when this request is being answered
  // but the owner doesn't say so.
  const isAnswering = useIsAnswering(id);
  const [showConfirmPopup, setShowConfirmPopup] = useState(false);
  // Covers the confirmation only. The window for declining belongs to the inner `AnswerButtons`,
  // which watches it itself.
  useExplainLostWindow(showConfirmPopup);
  // Runs on confirmation, not on the first press. The event is logged as soon as the answer is
  // handed over, without waiting for its result.
  const accept = () => {
    updateReservationStatus(id, 'accepted', null);
    setShowConfirmPopup(false);
    logEvent({ key: 'booking_accepted' }, ['appsflyer']);
  };
  // Needs no confirmation of its own, because the host has already been through the window for the
  // reason.
  const reject = (reason: string) => {
    updateReservationStatus(id, 'rejected', reason);
    logEvent({ key: 'booking_getsRejected', data: { id, reason } }, ['leanplum']);
  };
  return (
    <View style={styles.inCard}>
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

/**
 * When the guest withdraws the request, the buttons and their open window disappear. Tells the host why. They also disappear
 * with the whole page, such as when the host follows a push: then the request may still stand.
 */
function useExplainLostWindow(isOpen: boolean) {
  const t = useT();
  const navigation = useNavigation();
  // The cleanup below is made once, at the first render, when the window is still closed. Through
  // this ref, rewritten at each render, it reads the latest values; with plain variables it would
  // see `isOpen` as false for good, and the message would never appear.
  const latest = useRef({ isOpen, t });
  latest.current = { isOpen, t };
  // The empty list makes the cleanup run when the component goes, and not when the window closes.
  // With `isOpen` in the list, a host who just cancels would read that the request is over.
  useEffect(
    () => () => {
      if (latest.current.isOpen && navigation.isFocused())
        showFlashMessage(latest.current.t('request_over'), 'warning');
    },
    [],
  );
}

/**
 * Shared by the buttons and the place that stands in while sending, so that the two keep the same
 * height.
 */
const HEIGHT = 36;

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 8 },
  button: { flex: 1, height: HEIGHT, borderRadius: 8 },
  icon: { left: 12, width: 18, height: 18 },
  label: { paddingLeft: Metrics.section },
  accept: { backgroundColor: Colors.accepted },
  decline: { borderColor: Colors.darkGreyLighter },
  inCard: { paddingHorizontal: 15 },
});
