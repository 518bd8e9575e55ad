import { openBooking, rememberOther } from 'App/domain/payment/openBooking';
import { OpenRequest } from 'App/domain/payment/openRequest';
import { rememberPayment } from 'App/domain/payment/rememberPayment';
import { api } from 'App/services/api';
import type { BookingRequest, Id } from 'App/services/records';
import type { Outcome } from 'App/services/refusal';

interface OpenPayment {
  bookingId: Id;
  /** Of the payment intent. */
  uuid: string;
}

async function book(request: BookingRequest): Promise<OpenPayment | undefined> {
  const { ok, data } = await api.bookingRequest(request);
  if (ok && data.paymentIntentUUID) return { bookingId: data.id, uuid: data.paymentIntentUUID };
  const booking = await openBooking(request, ({ paymentMethod }) =>
    Boolean(paymentMethod?.metadata?.accountNumber),
  );
  return booking?.paymentIntent && { bookingId: booking.id, uuid: booking.paymentIntent.uuid };
}

/**
 * Books, and answers with the uuid of the payment. When the answer to this or an earlier try was lost, the car is taken
 * by the guest's own booking: then that one is paid, and no second one is made.
 */
export async function requestPayment(request: BookingRequest): Promise<Outcome<string>> {
  await OpenRequest.set(request, true);
  const payment = await book(request);
  if (!payment) {
    await rememberOther(request);
    return { kind: 'failed' };
  }
  // Whoever has left meanwhile still finds the way to the payment.
  await rememberPayment(payment.bookingId);
  await OpenRequest.remove();
  return { kind: 'done', data: payment.uuid };
}
