import { useT } from 'App/base/translations/Translator';
import { forgetPayment } from 'App/features/payments/ewallets/rememberPayment';
import { logEvent } from 'App/services/analytics';
import type { Booking } from 'App/services/records';
import { goBack, openRoute } from 'App/shell/navigation/openRoute';
import { useAppDispatch } from 'App/state';
import listing from 'App/state/listing';
import rent from 'App/state/rent';
import { showFlashMessage } from 'App/ui/flashMessage';
import { useSubmit } from 'App/ui/useSubmit';
import { callOff } from './callOff';

/** Calls a booking off: for a reason, or because it is not going to be paid. */
export function useEnding(booking: Booking) {
  const t = useT();
  const dispatch = useAppDispatch();
  const { id } = booking;

  const ending = useSubmit({
    send: async (reason: string) => {
      const outcome = await callOff({ id, reason });
      if (outcome.kind === 'done') {
        dispatch(rent.rentRemove(booking));
        logEvent({ key: 'booking_gets_cancelled', data: { id, reason } }, ['leanplum']);
        dispatch(listing.listingRequest({ page: 1 }));
      }
      return outcome;
    },
    onDone: () => {
      showFlashMessage(t('booking_ended'), 'success');
      goBack();
    },
  });
  const abandoning = useSubmit({
    send: async () => {
      const outcome = await callOff({ id, reason: 'cancel-from-pi' });
      if (outcome.kind === 'done') {
        dispatch(rent.rentRemove(booking));
        await forgetPayment(id);
      }
      return outcome;
    },
    onDone: () => openRoute('AppTab'),
  });
  return { ending, abandoning };
}
