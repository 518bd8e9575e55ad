import { api } from 'App/services/api';
import { type Id, isSameId } from 'App/services/records';
import { ActivePaymentIntent } from './ActivePaymentIntent';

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
 * Removes the payment of a driver whom the member has called off, so that home no longer asks for it. Payments of cars stay, even
 * if the car's booking has the same id. Where the service has not told whose payment it is, any driver's is removed.
 */
export async function forgetDriverPayment(bookingId: Id): Promise<void> {
  const payment = (await ActivePaymentIntent.get())?.paymentIntentDetail;
  if (payment && isSameId(bookingId, payment.entityId ?? bookingId)) await ActivePaymentIntent.remove();
}
