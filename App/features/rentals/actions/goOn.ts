/*
 * Leads the guest on from a booking, to its payment or back to the car to book it again.
 */
import { t } from 'App/base/translations/Translator';
import { paymentPage } from 'App/domain/payment/pendingPayment';
import { openRoute } from 'App/navigation/openRoute';
import { logEvent, streamEvent } from 'App/services/analytics';
import type { Booking } from 'App/services/records';
import { showFlashMessage } from 'App/ui/windows/flashMessage';

/** Leads to where this very booking is being paid; the device may keep the payment of another one. */
export function payBooking(booking: Booking): void {
  const { paymentIntent: intent } = booking;
  // Without an intent, or without a page for it, the guest gets a message instead. `booking` comes
  // last, so it replaces one in the intent.
  const page = intent && paymentPage({ detail: { ...intent, booking }, kind: '' });
  if (page) openRoute(page.route, { ...page.params });
  else showFlashMessage(t('payment_not_found'), 'danger');
}

export function bookAgain(uuid: string): void {
  logEvent({ key: 'book_again', data: { uuid } }, ['firebase', 'leanplum']);
  void streamEvent({ data: { type: 'book_again', uuid } });
  // The tabs come first, so that the guest ends on the car's page.
  openRoute('AppTab');
  openRoute('CarDetailsScreen', { id: uuid });
}
