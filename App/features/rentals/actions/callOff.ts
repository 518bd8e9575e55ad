import { api } from 'App/services/api';
import type { Booking, BookingStatus } from 'App/services/records';
import { type Outcome, outcomeOf } from 'App/services/refusal';

type Ending = Parameters<typeof api.cancelBooking>[0];

/**
 * Ends a booking for its guest. What counts is how the booking stands: the answer may have got lost, now or at an earlier
 * try, or another window was faster. Then it is "found" ended, and what was sent along may not be what holds.
 */
export async function callOff(
  ending: Ending,
  send: typeof api.cancelBooking = api.cancelBooking,
): Promise<Outcome<'heard' | 'found'>> {
  const outcome = outcomeOf(await send(ending));
  if (outcome.kind === 'done') return { kind: 'done', data: 'heard' };
  if (outcome.kind === 'cancelled') return outcome;
  const now = await api.getBooking(ending.id);
  const status = now.ok ? now.data.status : undefined;
  if (status === 'cancelled' || status === 'withdrawn') return { kind: 'done', data: 'found' };
  // The host was faster with a no: what is left to send is where the money goes.
  const isChoiceLeft = status === 'pending_refund' && ending.refundToWallet !== undefined;
  return isChoiceLeft && send !== api.refundBooking ? callOff(ending, api.refundBooking) : outcome;
}

/** No money has come for these, or none is held any more. */
const UNPAID: readonly BookingStatus[] = ['processing', 'payment_failed', 'cancelled', 'withdrawn'];

/**
 * Gives up a booking that waits for its payment. The money may have arrived since the guest last saw it: then it stands.
 * `read` answers with null when the booking can't be read now.
 */
export async function abandon(read: () => Promise<Booking | null>): Promise<Outcome<'ended' | 'paid'>> {
  const booking = await read();
  if (!booking) return { kind: 'failed' };
  if (!UNPAID.includes(booking.status)) return { kind: 'done', data: 'paid' };
  const outcome = await callOff({ id: booking.id, reason: 'cancel-from-pi' });
  return outcome.kind === 'done' ? { kind: 'done', data: 'ended' } : outcome;
}
