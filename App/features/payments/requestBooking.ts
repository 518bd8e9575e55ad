import { lookForBooking, openPaymentOf } from 'App/domain/payment/lookForBooking';
import { OpenRequest } from 'App/domain/payment/openRequest';
import type { BookingToPay } from 'App/domain/payment/params';
import { rememberPayment } from 'App/domain/payment/rememberPayment';
import { type Look, sendOrLook } from 'App/requests/sendOrLook';
import { api } from 'App/services/api';
import type { BookingRequest, PaymentIntent } from 'App/services/records';
import type { Outcome } from 'App/services/refusal';

type Made = BookingToPay & { paymentIntentUUID?: string };

/**
 * Books a car that is paid for on a page of its own. `isMeant` recognises a payment of the chosen kind: when an answer was
 * lost, the guest's own booking holds the car, and is the one to be paid.
 */
export async function requestBooking(
  request: BookingRequest,
  isMeant: (payment: Partial<PaymentIntent>) => boolean,
): Promise<Outcome<Made>> {
  const look: Look<Made> = async () => {
    const found = await lookForBooking(request)();
    if (found?.kind !== 'done') return found;
    const payment = openPaymentOf(found.data);
    if (payment && isMeant(payment)) {
      return { kind: 'done', data: { ...found.data, paymentIntentUUID: payment.uuid } };
    }
    // It was begun by another way to pay: the banner leads back to it.
    if (payment) await rememberPayment(found.data.id);
    return null;
  };
  const isRepeated = await OpenRequest.has(request);
  await OpenRequest.set(request, true);
  const outcome = await sendOrLook<Made>(() => api.bookingRequest(request), look, isRepeated);
  // Whoever leaves the payment must find the way back to it.
  if (outcome.kind === 'done') await rememberPayment(outcome.data.id);
  if (outcome.kind === 'done' || outcome.kind === 'refused') await OpenRequest.remove();
  return outcome;
}
