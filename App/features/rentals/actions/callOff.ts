import { type Look, OUTCOME_UNKNOWN, sendOrLook } from 'App/requests/sendOrLook';
import { api } from 'App/services/api';
import type { Booking, BookingStatus } from 'App/services/records';
import type { Outcome } from 'App/services/refusal';

type Ending = Parameters<typeof api.cancelBooking>[0];

/** "found": an earlier try had ended the booking, and what was sent along with this one may not be what holds. */
type Ended = 'heard' | 'found';

/** Ends a booking for its guest. */
export function callOff(ending: Ending, send = api.cancelBooking): Promise<Outcome<Ended>> {
  const look: Look<Ended> = async () => {
    const now = await api.getBooking(ending.id);
    if (!now.ok) return OUTCOME_UNKNOWN;
    const { status } = now.data;
    if (status === 'cancelled' || status === 'withdrawn') return { kind: 'done', data: 'found' };
    // The host was faster with a no: what is left to send is where the money goes.
    const isChoiceLeft = status === 'pending_refund' && ending.refundToWallet !== undefined;
    return isChoiceLeft && send !== api.refundBooking ? callOff(ending, api.refundBooking) : null;
  };
  return sendOrLook<Ended>(async () => {
    const answer = await send(ending);
    return answer.ok ? { ...answer, data: 'heard' } : answer;
  }, look);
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
