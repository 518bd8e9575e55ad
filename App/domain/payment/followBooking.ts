import { type Look, lookTwice, sendOrLook } from 'App/requests/sendOrLook';
import { api } from 'App/services/api';
import type { BookingProgress, BookingRequest, BookingStatus, Id } from 'App/services/records';
import { lookForBooking } from './lookForBooking';
import type { Wish } from './openRequest';

/** Milliseconds between two questions how the payment stands. */
const PAUSE = 3000;
/** Failed questions in a row after which the guest is told. */
const PATIENCE = 4;

export type Ending =
  | { kind: 'booked'; progress: BookingProgress; isInstant: boolean }
  /** There is no money for it, so that the booking has ended. */
  | { kind: 'failed'; progress: BookingProgress }
  /** Nothing was booked. */
  | { kind: 'refused'; message?: string }
  /** No booking was found, and the request may still arrive. `isLost`: it got no answer at all. */
  | { kind: 'unheard'; isLost: boolean }
  /** There is a booking, and nobody knows whether it is paid. */
  | { kind: 'unclear'; id: Id }
  /** The member has signed out. */
  | { kind: 'cancelled' };

const CANCELLED = { kind: 'cancelled' } as const;

/** Tells whether the member who asked is still the one who is signed in. */
type IsPresent = () => boolean;

interface Made {
  id: Id;
  isInstant?: boolean;
}

const WENT_THROUGH: readonly BookingStatus[] = ['accepted', 'requested'];

/**
 * Asks until the payment of a booking is settled, for the first time after `wait` milliseconds. A question that fails says
 * nothing about the booking, and is asked again.
 */
export async function followBooking(
  { id, isInstant }: Made,
  isPresent: IsPresent,
  wait = 0,
): Promise<Ending> {
  let wasInstant = isInstant;
  for (let failures = 0, time = wait; failures < PATIENCE; time = PAUSE) {
    await new Promise((resolve) => setTimeout(resolve, time));
    if (!isPresent()) return CANCELLED;
    const { ok, status, data } = await api.getBookingStatus(id);
    if (!isPresent()) return CANCELLED;
    // There is no such booking: perhaps there is another one.
    if (status === 404) return { kind: 'unheard', isLost: true };
    failures = ok ? 0 : failures + 1;
    if (!ok) continue;
    if (WENT_THROUGH.includes(data.status)) {
      return { kind: 'booked', progress: data, isInstant: wasInstant === true };
    }
    if (data.status !== 'processing') return { kind: 'failed', progress: data };
    wasInstant = data.isInstant;
  }
  return { kind: 'unclear', id };
}

/** What became of a request that was sent before the app was opened anew; null when there is no booking of it. */
export async function findBooking(wish: Wish, isPresent: IsPresent): Promise<Ending | null> {
  const found = await lookTwice(lookForBooking(wish));
  if (!isPresent()) return CANCELLED;
  if (!found) return null;
  return found.kind === 'done' ? followBooking(found.data, isPresent) : { kind: 'unheard', isLost: true };
}

/**
 * Asks for a booking, once, and follows it until its payment is settled. `isRepeated`: an earlier request for the same may
 * have arrived. Only if it has not, `next` is asked for what to send; null when it leads the guest elsewhere instead.
 */
export async function book(
  wish: Wish,
  next: () => Promise<BookingRequest | null>,
  isPresent: IsPresent,
  isRepeated: boolean,
): Promise<Ending | null> {
  // A payment that has only just begun is not settled yet.
  let wait = PAUSE;
  const send = async () => {
    const request = await next();
    return request ? api.bookingRequest(request) : CANCELLED;
  };
  const look: Look<Made> = async (answer) => {
    // The booking that stands in the way of a first request is not of its making.
    if (answer?.kind === 'refused' && !isRepeated) return null;
    wait = 0;
    return lookForBooking(wish)();
  };
  const made = await sendOrLook<Made>(send, look, isRepeated);
  if (!isPresent()) return CANCELLED;
  switch (made.kind) {
    case 'done':
      return followBooking(made.data, isPresent, wait);
    case 'refused':
      return { kind: 'refused', message: made.refusal.message };
    case 'failed':
      // With words of its own, such as after too many tries, the service has not taken the request.
      return made.message
        ? { kind: 'refused', message: made.message }
        : { kind: 'unheard', isLost: made.isLost === true };
    case 'cancelled':
      return null;
  }
}
