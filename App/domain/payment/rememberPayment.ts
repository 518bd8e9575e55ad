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
 * To be called when a member has cancelled a driver: the home page then no longer asks them to pay for that driver. The payment of
 * a car stays, even if the car's booking has the same id. Some services don't say to which booking a driver's payment belongs. Such a
 * payment is removed, too, though it may be for another driver.
 */
export async function forgetDriverPayment(bookingId: Id): Promise<void> {
  const payment = (await ActivePaymentIntent.get())?.paymentIntentDetail;
  if (payment && isSameId(bookingId, payment.entityId ?? bookingId)) await ActivePaymentIntent.remove();
}
