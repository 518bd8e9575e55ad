/*
 * Lets a member cancel a driver booking after giving a reason. The button opens the sheet, and its
 * reason goes to the server through `sendOrLook`, which also gets a way to look the booking up
 * among the cancelled ones. Success clears what was stored for the booking and closes the sheet;
 * then a confirmation shows and the activities are opened. Any other outcome leaves the sheet
 * open.
 */
import { WEB_LINKS } from 'App/context/country';
import { ReasonSheet } from 'App/domain/booking/ReasonSheet';
import { DRIVER_REASONS } from 'App/domain/booking/reasonTables';
import { forgetDriverPayment } from 'App/domain/payment/rememberPayment';
import { openAddress } from 'App/platform/address';
import { draftNames, forgetDraft } from 'App/requests/drafts';
import { type Look, OUTCOME_UNKNOWN, sendOrLook } from 'App/requests/sendOrLook';
import { useSubmit } from 'App/requests/useSubmit';
import { api } from 'App/services/api';
import type { WheelMateBooking } from 'App/services/records/chauffeur';
import { FormButton } from 'App/ui/forms/FormButton';
import { WarningAlert } from 'App/ui/pages/Alerts';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { ConfirmDialog } from 'App/ui/windows/ConfirmDialog';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { openActivitiesSoon } from './openActivities';

/** Whether the booking is cancelled already, though the answer got lost. */
const lookFor =
  ({ id }: WheelMateBooking): Look<unknown> =>
  async () => {
    const answer = await api.getWMBooking(1, 50, 'cancelled');
    // A list that failed to load proves nothing either way, which differs from the null below:
    // there the list came, but this booking was not in it as cancelled.
    if (!answer.ok) return OUTCOME_UNKNOWN;
    return answer.data.rows.some((row) => row.id === id && row.status === 'cancelled')
      ? { kind: 'done', data: undefined }
      : null;
  };

/** The button that calls the driver off, with the question why. */
export function CancelDriver({ booking }: { booking: WheelMateBooking }) {
  const [isOpen, setOpen] = useState(false);
  // Apart from `isOpen`, because the confirmation shows after the sheet has closed.
  const [isSubmitted, setSubmitted] = useState(false);
  const { submit, isSending } = useSubmit({
    send: async (reason: string) => {
      // Wrapped in a function, so that `sendOrLook` decides when the request starts.
      const cancel = () => api.cancelWMBooking(booking.id, reason);
      const outcome = await sendOrLook<unknown>(cancel, lookFor(booking));
      // Also reached when the look-up found the booking cancelled, so the cleaning up happens in
      // that case too.
      if (outcome.kind === 'done') {
        forgetDraft(draftNames.reason(booking.id));
        // Awaited before the sheet closes, so `onDone` can't run while the stored payment is still
        // being removed.
        await forgetDriverPayment(booking.id);
        setOpen(false);
      }
      // Passed on unchanged, so that `useSubmit` learns of failures as well.
      return outcome;
    },
    onDone: () => {
      setSubmitted(true);
      openActivitiesSoon();
    },
  });
  // Compares instants, so the phone's time zone plays no part. Once the start has passed, the
  // button is no longer valid.
  const hasBegun = Date.now() > Date.parse(booking.bookingStartAt);
  return (
    <>
      <FormButton title="wm_cancel_btn" isValid={!hasBegun} onPress={() => setOpen(true)} />
      <ReasonSheet
        bookingId={booking.id}
        visible={isOpen}
        title="wm_cancel_title"
        button="wm_cancel_btn"
        reasons={DRIVER_REASONS}
        loading={isSending}
        submit={(reason) => void submit(reason)}
        hideModal={() => setOpen(false)}
      >
        <View style={styles.warning}>
          <WarningAlert section="wm_cancel_fee" />
          <AppText
            tKey="wm_cancel_policy"
            caption
            primaryColor
            underline
            accessibilityRole="link"
            onPress={() => void openAddress(WEB_LINKS.ChauffeurTerms).catch(console.warn)}
          />
        </View>
      </ReasonSheet>
      <ConfirmDialog visible={isSubmitted} success successImage={Images.sent} successText="wm_cancel_sent" />
    </>
  );
}

/**
 * Sets the fee warning and the link to the terms apart from the rest of the sheet.
 */
const styles = StyleSheet.create({ warning: { gap: 8, padding: Metrics.section } });
