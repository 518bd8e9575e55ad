/*
 * Lets the host accept or reject a pending inspection, and shows the outcome once there is one.
 * Either button leads to a decision held in state, which a dialog must confirm before it is
 * submitted. The inspection is read again around the request, and that reading is compared with
 * the one on screen to tell whether the answer may go out, has already arrived or comes too late.
 * Only a completed answer drops the rejection's draft and leaves the page.
 */
import type { TextKey } from 'App/base/translations/en';
import { t } from 'App/base/translations/Translator';
import { openRoute } from 'App/navigation/openRoute';
import { draftNames, forgetDraft } from 'App/requests/drafts';
import { type Look, OUTCOME_UNKNOWN, sendOrLook } from 'App/requests/sendOrLook';
import { useSubmit } from 'App/requests/useSubmit';
import { api } from 'App/services/api';
import type { Booking, BookingInspection } from 'App/services/records';
import { Button } from 'App/ui/buttons/Button';
import { SendingPlace } from 'App/ui/forms/SubmitButton';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { ConfirmDialog } from 'App/ui/windows/ConfirmDialog';
import { useState } from 'react';
import { ActionBar, actionStyle } from './ActionBar';
import { InspectionRejectModal } from './InspectionRejectModal';

interface Decision {
  status: 'accepted' | 'rejected';
  /** Only with a rejection: guests are told of any reason as that of a rejection. */
  reason?: string;
}

/** Leaves out the signatures in the photos' addresses, which change with each reading. */
const contentOf = ({ inspectionMedia, damages, condition, mileage }: BookingInspection) =>
  JSON.stringify([
    inspectionMedia.map(({ type, url, media }) => [type, (url ?? media?.url)?.split('?')[0]]),
    ...[damages, condition, mileage],
  ]);

/**
 * Serves both the bar of an answered inspection and the message to a host whose answer comes too
 * late.
 */
const ANSWERED = { accepted: 'inspection_was_accepted', rejected: 'inspection_was_rejected' } as const;

interface HostAnswerProps {
  booking: Booking;
  inspection: BookingInspection;
  /** Answers with the inspection as it is now, or with null if that can't be read. */
  readAgain: () => Promise<BookingInspection | null>;
}

/** The host agrees to what the photos show, or says why not. */
export function HostAnswer({ booking, inspection, readAgain }: HostAnswerProps) {
  const [isRejecting, setRejecting] = useState(false);
  // Not null exactly while the host is being asked to confirm, so it also controls whether the
  // dialog is visible.
  const [decision, setDecision] = useState<Decision | null>(null);
  const { isSending, submit } = useSubmit({
    // The decision comes in as an argument, because `confirm` has already cleared the state by the
    // time this runs.
    send: async (decided: Decision) => {
      const refused = (text: TextKey) => ({ kind: 'refused', refusal: { message: t(text) } }) as const;
      // Tells how things stand on the server. Null means the inspection is still open and
      // unchanged, so the answer has not been taken yet.
      const look: Look<unknown> = async () => {
        const now = await readAgain();
        // A failed reading proves nothing either way, so it counts neither as done nor as refused.
        if (!now) return OUTCOME_UNKNOWN;
        // The host must not agree to photos that they have not seen.
        const isChanged = contentOf(now) !== contentOf(inspection);
        if (now.status === 'pending') return isChanged ? refused('inspection_changed') : null;
        // The same status with the same content counts as success, for instance when the request
        // arrived but its answer was lost.
        if (now.status === decided.status && !isChanged) return { kind: 'done', data: now };
        // A rejection carries a reason and is pointed to a report, whatever the status is now. An
        // acceptance that meets a rejected inspection gives `inspection_was_rejected`.
        return refused(decided.reason ? 'inspection_reason_for_report' : ANSWERED[now.status]);
      };
      const { type } = inspection;
      const send = () => api.responseInspection({ bookingId: booking.id, type, ...decided });
      const outcome = await sendOrLook(send, look, true);
      // Forgotten only when done, so after a failure the host finds the reason still there.
      // Leaving the page does not wait for it.
      if (outcome.kind === 'done') void forgetDraft(draftNames.refusal(inspection.id));
      return outcome;
    },
    elsewhere: { failed: 'inspection_answer_not_sent' },
    onDone: () => {
      // The overview is opened first and the booking second, so the booking is the page the host
      // ends on.
      openRoute('OverviewScreen');
      openRoute('BookingDetailsScreen', { bookingId: booking.id });
    },
  });

  const confirm = () => {
    // Closes the rejection and the confirmation together. `decision` below still holds this
    // render's value, because setting state does not change the variable.
    setRejecting(false);
    setDecision(null);
    if (decision) void submit(decision);
  };
  // One element with two possible places: inside the rejection modal while that is open, otherwise
  // beside it. Cancelling clears only the decision, so the rejection stays open with its words.
  const confirmation = (
    <ConfirmDialog
      visible={decision !== null}
      hideModal={() => setDecision(null)}
      title="inspection_submission_popup_title"
      content={isRejecting ? 'inspection_host_reject_popup' : 'inspection_host_confirm_popup'}
      btnText="confirm_btn"
      onConfirmation={confirm}
      noBtn
      noBtnText="cancel_btn"
    />
  );
  return (
    <>
      {inspection.status !== 'pending' ? (
        <ActionBar>
          <AppText tKey={ANSWERED[inspection.status]} centered style={actionStyle} />
        </ActionBar>
      ) : (
        <ActionBar>
          <SendingPlace isSending={isSending} style={actionStyle}>
            <Button
              small
              transparent
              title="reject_btn"
              textColor={Colors.error}
              onPress={() => setRejecting(true)}
              buttonStyles={actionStyle}
            />
            <Button
              small
              title="accept_btn"
              onPress={() => setDecision({ status: 'accepted' })}
              buttonStyles={actionStyle}
            />
          </SendingPlace>
        </ActionBar>
      )}
      <InspectionRejectModal
        inspectionId={inspection.id}
        visible={isRejecting}
        hideModal={() => setRejecting(false)}
        onConfirm={(reason) => setDecision({ status: 'rejected', reason })}
      >
        {isRejecting && confirmation}
      </InspectionRejectModal>
      {!isRejecting && confirmation}
    </>
  );
}
