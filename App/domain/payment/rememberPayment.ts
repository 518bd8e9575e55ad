import { api } from 'App/services/api';
import type { Id } from 'App/services/records';
import { ActivePaymentIntent } from './ActivePaymentIntent';

const isSameId = (one: Id, other: Id | undefined) => String(one) === String(other);

/** Stores the payment of a booking on the device, unless it is there already, so that the banner can lead back to it. */
export async function rememberPayment(bookingId: Id): Promise<void> {
  const stored = await ActivePaymentIntent.get();
  if (isSameId(bookingId, stored?.entityId)) return;
  const { ok, data } = await api.getBooking(bookingId);
  const intent = ok && data.paymentIntent;
  if (intent) await ActivePaymentIntent.set({ ...intent, entityId: intent.entityId ?? bookingId });
}

/** For a payment that has been reported, or whose booking is cancelled: the banner no longer leads to it. */
export async function forgetPayment(bookingId: Id): Promise<void> {
  const stored = await ActivePaymentIntent.get();
  if (isSameId(bookingId, stored?.entityId ?? stored?.booking?.id)) await ActivePaymentIntent.remove();
}

/**
 * For a driver who is called off: home no longer asks for the payment. Cars and drivers may have the same ids, and some services
 * don't tell which driver the payment is for.
 */
export async function forgetDriverPayment(bookingId: Id): Promise<void> {
  const payment = (await ActivePaymentIntent.get())?.paymentIntentDetail;
  if (payment && isSameId(bookingId, payment.entityId ?? bookingId)) await ActivePaymentIntent.remove();
}
