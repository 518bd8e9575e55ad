import { useT } from 'App/base/translations/Translator';
import { forgetPayment } from 'App/domain/payment/rememberPayment';
import { goBack, openRoute } from 'App/navigation/openRoute';
import { draftNames, forgetDraft } from 'App/requests/drafts';
import { useSubmit } from 'App/requests/useSubmit';
import { logEvent } from 'App/services/analytics';
import type { Booking } from 'App/services/records';
import { useAppDispatch } from 'App/state';
import listing from 'App/state/listing';
import rent from 'App/state/rent';
import { showFlashMessage, tellNextScreen } from 'App/ui/windows/flashMessage';
import { abandonUnpaidBooking, callOffBooking } from './callOff';

interface CallOffOptions {
  /** Reads the booking again, and updates the page with it. */
  readBooking: () => Promise<Booking | null>;
  /** Closes the window that asks whether to give up the payment. */
  closeQuestion: () => void;
}

const ELSEWHERE = { done: 'rent_cancelled_status_label', failed: 'booking_not_ended' } as const;

/** `cancelling` ends a booking for a reason, `abandoning` ends one that the guest won't pay. */
export function useCallOff(booking: Booking, { readBooking, closeQuestion }: CallOffOptions) {
  const t = useT();
  const dispatch = useAppDispatch();
  const { id } = booking;

  const cancelling = useSubmit({
    send: async (reason: string) => {
      const outcome = await callOffBooking({ id, reason });
      if (outcome.kind === 'done') {
        dispatch(rent.rentRemove(booking));
        forgetDraft(draftNames.reason(id));
        logEvent({ key: 'booking_gets_cancelled', data: { id, reason } }, ['leanplum']);
        dispatch(listing.listingRequest({ page: 1 }));
      }
      // The host has declined the booking meanwhile: its page says so, and leads to the refund.
      const isRefused = outcome.kind === 'refused';
      if (isRefused && (await readBooking())?.status === 'pending_refund')
        return { kind: 'cancelled' as const };
      return outcome;
    },
    elsewhere: ELSEWHERE,
    onDone: (_, isTold) => {
      if (!isTold) tellNextScreen(t('booking_ended'), 'success');
      goBack();
    },
  });
  const abandoning = useSubmit({
    send: async () => {
      const outcome = await abandonUnpaidBooking(readBooking);
      if (outcome.kind !== 'done') return outcome;
      closeQuestion();
      if (outcome.data === 'paid') {
        showFlashMessage(t('booking_paid_meanwhile'), 'info');
        return { kind: 'cancelled' as const };
      }
      dispatch(rent.rentRemove(booking));
      await forgetPayment(id);
      return outcome;
    },
    elsewhere: ELSEWHERE,
    onDone: () => openRoute('AppTab'),
  });
  return { cancelling, abandoning };
}
