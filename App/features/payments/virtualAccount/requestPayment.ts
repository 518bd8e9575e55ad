import { local } from 'App/base/time';
import { api } from 'App/services/api';
import type { BookingRequest } from 'App/services/records';
import type { Outcome } from 'App/services/refusal';

/** Uuid of the payment that waits for a transfer, if the guest has this very booking already. */
async function openPaymentOf({ listingUUID, requestStartAt, requestEndAt }: BookingRequest) {
  const bookings = await api.getRent();
  if (!bookings.ok) return undefined;
  const booking = bookings.data.find(
    ({ status, listing, paymentIntent, ...period }) =>
      status === 'processing' &&
      listing.uuid === listingUUID &&
      paymentIntent?.paymentMethod?.metadata?.accountNumber &&
      local(period.requestStartAt).isSame(local(requestStartAt)) &&
      local(period.requestEndAt).isSame(local(requestEndAt)),
  );
  return booking?.paymentIntent?.uuid;
}

/**
 * Books, and answers with the uuid of the payment. When the answer to an earlier try was lost, the car is taken by the
 * guest's own booking: then its payment goes on.
 */
export async function requestPayment(request: BookingRequest): Promise<Outcome<string>> {
  const answer = await api.bookingRequest(request);
  const uuid = (answer.ok && answer.data.paymentIntentUUID) || (await openPaymentOf(request));
  return uuid ? { kind: 'done', data: uuid } : { kind: 'failed' };
}
