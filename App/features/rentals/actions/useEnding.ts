/*
 * Ties the two ways of ending a booking to the store, the drafts, the remembered payment and the
 * navigation. In both, `send` does the request and the cleaning up, and `onDone` moves the guest
 * to another screen. Both answer `cancelled` when the booking turns out to be in another state
 * than the guest assumed: declined by the host, or paid.
 */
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
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { abandon, callOff } from './callOff';

interface EndingOptions {
  /** Reads the booking anew, for the page too. */
  read: () => Promise<Booking | null>;
  /** Closes the question whether to give it up. */
  close: () => void;
}

/** Calls a booking off: for a reason, or because it is not going to be paid. */
export function useEnding(booking: Booking, { read, close }: EndingOptions) {
  const t = useT();
  const dispatch = useAppDispatch();
  const { id } = booking;

  const ending = useSubmit({
    send: async (reason: string) => {
      const outcome = await callOff({ id, reason });
      // A failed or refused try skips all this, so the draft of the reason is kept and the booking
      // stays in the list.
      if (outcome.kind === 'done') {
        dispatch(rent.rentRemove(booking));
        forgetDraft(draftNames.reason(id));
        logEvent({ key: 'booking_gets_cancelled', data: { id, reason } }, ['leanplum']);
        dispatch(listing.listingRequest({ page: 1 }));
      }
      // Its page goes on from there.
      const isRefused = outcome.kind === 'refused';
      // Only a refusal causes this second read, which updates the page as well. If it gives null,
      // the refusal is returned as it is.
      if (isRefused && (await read())?.status === 'pending_refund') return { kind: 'cancelled' as const };
      return outcome;
    },
    elsewhere: { done: 'rent_cancelled_status_label', failed: 'booking_not_ended' },
    onDone: () => {
      showFlashMessage(t('booking_ended'), 'success');
      goBack();
    },
  });
  const abandoning = useSubmit({
    send: async () => {
      const outcome = await abandon(read);
      // The question stays open after a failure or a refusal.
      if (outcome.kind !== 'done') return outcome;
      // Closed before the outcome is told apart, as it is settled whether the booking was paid or
      // ended.
      close();
      if (outcome.data === 'paid') {
        showFlashMessage(t('booking_paid_meanwhile'), 'info');
        return { kind: 'cancelled' as const };
      }
      dispatch(rent.rentRemove(booking));
      // Awaited, so `send` doesn't finish while the device still remembers the payment.
      await forgetPayment(id);
      return outcome;
    },
    elsewhere: { done: 'rent_cancelled_status_label', failed: 'booking_not_ended' },
    onDone: () => openRoute('AppTab'),
  });
  return { ending, abandoning };
}
