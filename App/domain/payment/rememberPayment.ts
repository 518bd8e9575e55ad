import { api } from 'App/services/api';
import type { Id } from 'App/services/records';
import { ActivePaymentIntent } from './ActivePaymentIntent';

const isOf = (id: Id, entityId: Id | undefined) => String(id) === String(entityId);

/** Keeps an open payment on the device, for the way back to it. Does nothing when it is there already. */
export async function rememberPayment(bookingId: Id): Promise<void> {
  const stored = await ActivePaymentIntent.get();
  if (isOf(bookingId, stored?.entityId)) return;
  const { ok, data } = await api.getBooking(bookingId);
  const intent = ok && data.paymentIntent;
  if (intent) await ActivePaymentIntent.set({ ...intent, entityId: intent.entityId ?? bookingId });
}

/** Once a payment was reported, or its booking cancelled, the banner must not find it again. */
export async function forgetPayment(bookingId: Id): Promise<void> {
  const stored = await ActivePaymentIntent.get();
  if (isOf(bookingId, stored?.entityId ?? stored?.booking?.id)) await ActivePaymentIntent.remove();
}
