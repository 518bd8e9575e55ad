import { local } from 'App/base/time';
import { api } from 'App/services/api';
import type { Booking, BookingProgress, BookingRequest, BookingStatus, Id } from 'App/services/records';
import type { Wish } from './openRequest';

/** Milliseconds between two questions how the payment stands. */
const PAUSE = 3000;
/** Failed questions in a row after which the guest is told. */
const PATIENCE = 4;

/** A request of which nobody knows yet what became of it. The id is there as soon as the booking is known to exist. */
export interface Pending {
  request: Wish;
  id?: Id;
}

export type Ending =
  | { kind: 'booked'; progress: BookingProgress; isInstant: boolean }
  /** There is no money for it, so that the booking has ended. */
  | { kind: 'failed'; progress: BookingProgress }
  /** Nothing was booked. */
  | { kind: 'refused'; message?: string }
  /** No answer came, and there is no booking so far: the request may still be on its way. */
  | { kind: 'lost'; pending: Pending; isAnswered: boolean }
  /** It could not be found out. */
  | { kind: 'unknown'; pending: Pending }
  /** The member has signed out. */
  | { kind: 'cancelled' };

const CANCELLED = { kind: 'cancelled' } as const;

/** Tells whether the member who asked is still the one who is signed in. */
type IsPresent = () => boolean;

const WENT_THROUGH: readonly BookingStatus[] = ['accepted', 'requested'];
const HOLDS: readonly BookingStatus[] = [...WENT_THROUGH, 'processing'];

const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** Asks until the payment is settled. A question that fails says nothing about the booking, and is asked again. */
async function watch(
  pending: Required<Pending>,
  isPresent: IsPresent,
  { isInstant, wait }: { isInstant?: boolean; wait: number },
): Promise<Ending> {
  let wasInstant = isInstant;
  for (let failures = 0, time = wait; failures < PATIENCE; time = PAUSE) {
    await pause(time);
    if (!isPresent()) return CANCELLED;
    const { ok, status, data } = await api.getBookingStatus(pending.id);
    if (!isPresent()) return CANCELLED;
    // There is no such booking: perhaps there is another one.
    if (status === 404) return { kind: 'unknown', pending: { request: pending.request } };
    failures = ok ? 0 : failures + 1;
    if (!ok) continue;
    if (WENT_THROUGH.includes(data.status)) {
      return { kind: 'booked', progress: data, isInstant: wasInstant === true };
    }
    if (data.status !== 'processing') return { kind: 'failed', progress: data };
    wasInstant = data.isInstant;
  }
  return { kind: 'unknown', pending };
}

const isSame = (one: string, other: string) => local(one).isSame(local(other));

/** Whether the guest has it because of this wish. */
export const isAskedForBy =
  ({ listingUUID, requestStartAt, requestEndAt }: Wish) =>
  ({ listing, status, ...period }: Booking) =>
    listing.uuid === listingUUID &&
    HOLDS.includes(status) &&
    isSame(period.requestStartAt, requestStartAt) &&
    isSame(period.requestEndAt, requestEndAt);

/** What became of an earlier request; null when there is no booking of it. */
export async function lookBack(pending: Pending, isPresent: IsPresent): Promise<Ending | null> {
  const { request, id } = pending;
  if (id !== undefined) return watch({ request, id }, isPresent, { wait: 0 });
  const bookings = await api.getRent();
  if (!isPresent()) return CANCELLED;
  if (!bookings.ok) return { kind: 'unknown', pending };
  const booking = bookings.data.find(isAskedForBy(request));
  return booking
    ? watch({ request, id: booking.id }, isPresent, { isInstant: booking.isInstant, wait: 0 })
    : null;
}

/** The same for one that may still be on its way. */
export async function lookTwice(request: Wish, isPresent: IsPresent): Promise<Ending | null> {
  const earlier = await lookBack({ request }, isPresent);
  if (earlier) return earlier;
  await pause(PAUSE);
  return isPresent() ? lookBack({ request }, isPresent) : CANCELLED;
}

/**
 * Asks for a booking, once, and follows it until its payment is settled. `isRepeated`: an earlier request for the same
 * got no answer. It may have arrived since, and is then the booking that stands in the way of this one.
 */
export async function book(
  request: BookingRequest,
  isPresent: IsPresent,
  isRepeated: boolean,
): Promise<Ending> {
  const answer = await api.bookingRequest(request);
  if (!isPresent()) return CANCELLED;
  if (answer.ok) {
    const { id, isInstant } = answer.data;
    return watch({ request, id }, isPresent, { isInstant, wait: PAUSE });
  }
  const { status, data } = answer;
  const isRefused = status !== null && status >= 400 && status < 500;
  const isTaken = isRepeated && data?.errors?.includes('booking_exists');
  if (isRefused && !isTaken) return { kind: 'refused', message: data?.message };
  // The booking may have been made all the same.
  const earlier = await (status === null ? lookTwice(request, isPresent) : lookBack({ request }, isPresent));
  if (earlier) return earlier;
  return isRefused
    ? { kind: 'refused', message: data?.message }
    : { kind: 'lost', pending: { request }, isAnswered: status !== null };
}
