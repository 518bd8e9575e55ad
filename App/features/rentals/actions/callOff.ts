import { type Look, OUTCOME_UNKNOWN, sendOrLook } from 'App/requests/sendOrLook';
import { api } from 'App/services/api';
import type { Booking, BookingStatus } from 'App/services/records';
import type { Outcome } from 'App/services/refusal';

type CancelRequest = Parameters<typeof api.cancelBooking>[0];

/** "earlier": a try before this one had ended the booking already, perhaps with another choice for the refund. */
type Ended = 'now' | 'earlier';

/** Cancels or withdraws a booking for its guest. */
export function callOffBooking(request: CancelRequest, send = api.cancelBooking): Promise<Outcome<Ended>> {
  const look: Look<Ended> = async () => {
    const now = await api.getBooking(request.id);
    if (!now.ok) return OUTCOME_UNKNOWN;
    const { status } = now.data;
    if (status === 'cancelled' || status === 'withdrawn') return { kind: 'done', data: 'earlier' };
    // The host has declined the booking meanwhile. The guest's choice for the refund still has to be sent.
    const isChoiceLeft = status === 'pending_refund' && request.refundToWallet !== undefined;
    return isChoiceLeft && send !== api.refundBooking ? callOffBooking(request, api.refundBooking) : null;
  };
  return sendOrLook<Ended>(async () => {
    const answer = await send(request);
    return answer.ok ? { ...answer, data: 'now' } : answer;
  }, look);
}

const UNPAID: readonly BookingStatus[] = ['processing', 'payment_failed', 'cancelled', 'withdrawn'];

/**
 * Gives up a booking that waits for its payment, unless the money has arrived meanwhile: then the booking stands.
 * `readBooking` answers null when the booking can't be read now.
 */
export async function abandonUnpaidBooking(
  readBooking: () => Promise<Booking | null>,
): Promise<Outcome<'ended' | 'paid'>> {
  const booking = await readBooking();
  if (!booking) return { kind: 'failed' };
  if (!UNPAID.includes(booking.status)) return { kind: 'done', data: 'paid' };
  const outcome = await callOffBooking({ id: booking.id, reason: 'cancel-from-pi' });
  return outcome.kind === 'done' ? { kind: 'done', data: 'ended' } : outcome;
}
