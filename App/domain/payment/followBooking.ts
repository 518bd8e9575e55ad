import { type Look, lookTwice, sendOrLook } from 'App/requests/sendOrLook';
import { api } from 'App/services/api';
import type { BookingProgress, BookingRequest, BookingStatus, Id } from 'App/services/records';
import { lookForBooking } from './lookForBooking';
import type { Trip } from './openRequests';

/** Milliseconds between two questions about the payment. */
const INTERVAL = 3000;
/** After so many questions in a row without an answer the guest is told. */
const MAX_FAILURES = 4;

/** What became of a request for a booking. */
export type BookingOutcome =
  | { kind: 'booked'; progress: BookingProgress; isInstant: boolean }
  /** The payment failed, and the booking has ended. */
  | { kind: 'unpaid'; progress: BookingProgress }
  /** The service said no. */
  | { kind: 'refused'; message?: string }
  /** There is no booking yet, but the request may still arrive. `isLost`: it got no answer at all. */
  | { kind: 'unanswered'; isLost: boolean }
  /** There is a booking, but no answer about its payment. */
  | { kind: 'paymentUnknown'; id: Id }
  /** The member has signed out. */
  | { kind: 'cancelled' };

const CANCELLED = { kind: 'cancelled' } as const;

/** Whether the member who pays is still signed in. */
type IsPresent = () => boolean;

interface NewBooking {
  id: Id;
  isInstant?: boolean;
}

const PAID: readonly BookingStatus[] = ['accepted', 'requested'];

/** Reads the booking's status until its payment has gone through or failed; for the first time after `delay` milliseconds. */
export async function followBooking(
  { id, isInstant }: NewBooking,
  isPresent: IsPresent,
  delay = 0,
): Promise<BookingOutcome> {
  let wasInstant = isInstant;
  for (let failures = 0, pause = delay; failures < MAX_FAILURES; pause = INTERVAL) {
    await new Promise((resolve) => setTimeout(resolve, pause));
    if (!isPresent()) return CANCELLED;
    const { ok, status, data } = await api.getBookingStatus(id);
    if (!isPresent()) return CANCELLED;
    // The service doesn't know this booking. The next press of PAY looks for another one of the same trip.
    if (status === 404) return { kind: 'unanswered', isLost: true };
    failures = ok ? 0 : failures + 1;
    if (!ok) continue;
    if (PAID.includes(data.status)) {
      return { kind: 'booked', progress: data, isInstant: wasInstant === true };
    }
    if (data.status !== 'processing') return { kind: 'unpaid', progress: data };
    wasInstant = data.isInstant;
  }
  return { kind: 'paymentUnknown', id };
}

/** What became of a request that was sent before the app was closed. Null when it has led to no booking. */
export async function findBooking(trip: Trip, isPresent: IsPresent): Promise<BookingOutcome | null> {
  const found = await lookTwice(lookForBooking(trip));
  if (!isPresent()) return CANCELLED;
  if (!found) return null;
  return found.kind === 'done' ? followBooking(found.data, isPresent) : { kind: 'unanswered', isLost: true };
}

/**
 * Requests a booking and follows it until its payment has gone through or failed. Makes sure that the guest doesn't book
 * twice: with `isRepeated`, when an earlier request for the same trip may have arrived, it first looks for that booking.
 * Only if there is none, `prepare` is called for the request. Null when `prepare` answers null, as it has led the guest to
 * another page instead.
 */
export async function book(
  trip: Trip,
  prepare: () => Promise<BookingRequest | null>,
  isPresent: IsPresent,
  isRepeated: boolean,
): Promise<BookingOutcome | null> {
  // A payment that has only just begun is never settled at once.
  let delay = INTERVAL;
  const send = async () => {
    const request = await prepare();
    return request ? api.bookingRequest(request) : CANCELLED;
  };
  const look: Look<NewBooking> = async (answer) => {
    // A first request is refused when the guest has booked the same trip before, such as in another window.
    if (answer?.kind === 'refused' && !isRepeated) return null;
    delay = 0;
    return lookForBooking(trip)();
  };
  const made = await sendOrLook<NewBooking>(send, look, isRepeated);
  if (!isPresent()) return CANCELLED;
  switch (made.kind) {
    case 'done':
      return followBooking(made.data, isPresent, delay);
    case 'refused':
      return { kind: 'refused', message: made.refusal.message };
    case 'failed':
      // An answer with words of its own, such as "too many tries", means that the service has not taken the request.
      return made.message
        ? { kind: 'refused', message: made.message }
        : { kind: 'unanswered', isLost: made.isLost === true };
    case 'cancelled':
      return null;
  }
}
