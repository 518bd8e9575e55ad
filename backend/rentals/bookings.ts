import type {
  BookingProgress,
  Booking as BookingRecord,
  BookingStatus,
  Listing,
  Quote,
  Reservation,
} from 'App/services/records';
import { DAY, HOUR } from 'backend/base/clock';
import { type Message, say } from 'backend/base/messages';
import { found } from 'backend/base/refusal';
import type { Call } from 'backend/base/route';
import { stateOf, type World } from 'backend/base/world';
import { type ListedCar, listingRecord } from 'backend/car/cars';
import { type Member, partner } from 'backend/person/members';
import type { MemberCall } from 'backend/person/signIns';
import { type AppliedPromo, agreedPrice, quoteFor } from './quote';

/** A booking as the operator keeps it. `bookingRecord` and `reservationRecord` are what guest and host see of it. */
export interface Booking extends Omit<BookingRecord, 'listing' | 'user'> {
  guest: Member;
  car: ListedCar;
  /** The price on which guest and host have agreed. */
  quote: Quote;
  /** The promo that the guest has used. */
  promo?: AppliedPromo;
  /** Why it was not paid. */
  failure?: Message;
}

export const bookings = stateOf((): Booking[] => []);

export type BookingSeed = Pick<Booking, 'guest' | 'car' | 'status' | 'requestStartAt' | 'requestEndAt'> &
  Partial<Booking>;

const FIRST_ID = 4101;

export function addBooking(world: World, seed: BookingSeed): Booking {
  const id = FIRST_ID + bookings(world).length;
  const quote = agreedPrice(seed.quote ?? quoteFor(seed.car, seed, say));
  const { netAmount, currency } = quote;
  const booking = {
    id,
    refNo: `KV${id}`,
    netAmount,
    currency,
    isInstant: seed.car.isInstant,
    createdAt: world.clock.now().toISOString(),
    refundToWalletEnabled: true,
    bookingLines: [],
    pickupDropoffAddress: [],
    bookingInspection: [],
    reviews: {},
    ...seed,
    quote,
  };
  bookings(world).push(booking);
  return booking;
}

/** How long before the start of a trip its car can be picked up. */
const BEFORE_START = 2 * HOUR;

/** How long a host has to answer a request, and at most until the trip would begin. */
const TO_ANSWER = DAY;

/** What a request becomes when its host declines. The guest chooses where the money goes, if there is any. */
export function declineRequest(booking: Booking, reason?: string): void {
  booking.status = booking.refundToWalletEnabled ? 'pending_refund' : 'withdrawn';
  booking.reason = reason;
}

/** What time alone has made of a booking since somebody last looked at it. */
function passTime({ clock }: World, booking: Booking): void {
  const { requestStartAt, requestEndAt, bookingStartAt, bookingInspection, createdAt = '' } = booking;
  const now = clock.in(0);
  if (booking.status === 'requested' && (createdAt <= clock.in(-TO_ANSWER) || requestStartAt <= now))
    declineRequest(booking);
  if (booking.status === 'accepted' && requestStartAt <= clock.in(BEFORE_START)) booking.status = 'active';
  // Nobody can pay any more.
  if (booking.status === 'payment_failed' && requestStartAt <= now) booking.status = 'cancelled';
  const hasBegun = bookingStartAt !== undefined || bookingInspection.length > 0;
  // Nobody has collected the car. It was kept for the guest, who could no longer cancel: the host is paid.
  if (booking.status === 'active' && !hasBegun && requestEndAt <= now)
    Object.assign(booking, { status: 'completed', bookingEndAt: requestEndAt });
}

/** All bookings, as they stand by now. Called before each request: the routes can read `bookings` itself. */
export function bookingsNow(world: World): Booking[] {
  for (const booking of bookings(world)) passTime(world, booking);
  return bookings(world);
}

/** What a booking becomes once it is paid: some cars are booked at once, for others the host is asked. */
export const bookedStatus = (isInstant: boolean | undefined) => (isInstant ? 'accepted' : 'requested');

/** Call when the payment of a booking has succeeded, or has failed. */
export function endPayment(booking: Booking, failure?: Message): void {
  booking.status = failure ? 'payment_failed' : bookedStatus(booking.isInstant);
  booking.failure = failure;
  if (failure) booking.refundToWalletEnabled = false;
}

const UNPAID: BookingStatus[] = ['processing', 'payment_failed'];

/** A booking that its guest cancelled before paying has a `failure`, whatever its status says. */
const isPaid = ({ status, failure }: Booking) => !failure && !UNPAID.includes(status);

/** Who has the booking in their list. A host learns of a booking once it is paid. */
const SIDES = {
  guest: ({ guest }: Booking) => guest,
  host: (booking: Booking) => (isPaid(booking) ? booking.car.host : undefined),
};

type Side = keyof typeof SIDES;

/** As "guest": the bookings that the member has made. As "host": the bookings of the member's cars. */
export const bookingsAs = (side: Side, { world, me }: Pick<MemberCall, 'world' | 'me'>): Booking[] =>
  bookings(world).filter((booking) => SIDES[side](booking) === me);

export const byStart = (one: Booking, other: Booking) =>
  one.requestStartAt.localeCompare(other.requestStartAt);

/** The booking that the path names. To anybody but its guest or host the answer is "404 Not Found". */
export const bookingAs = (side: Side, call: Pick<MemberCall, 'world' | 'me' | 'params'>): Booking =>
  found(
    bookingsAs(side, call).find(({ id }) => String(id) === call.params.id),
    'Booking',
  );

/** From the `status` of the listing the app knows whether the car can be booked again. */
function recordOf(booking: Booking, more: Partial<Listing>): BookingRecord {
  const { guest, car, quote: bookingPrice, promo, failure, ...record } = booking;
  const listing = {
    ...listingRecord(car),
    status: car.status,
    deletedAt: car.deletedAt ?? null,
    bookingPrice,
    ...more,
  };
  return { ...record, listing, user: partner(guest) };
}

/** What the guest sees. The number plate and the host's phone number are added once the booking is paid. */
export function bookingRecord(booking: Booking): BookingRecord {
  const { registrationNo, host } = booking.car;
  return recordOf(booking, isPaid(booking) ? { registrationNo, user: partner(host) } : {});
}

/** In which of the host's lists a booking stands. All others are in "history". */
export const TAGS: Partial<Record<BookingStatus, Reservation['tag']>> = {
  requested: 'new-request',
  accepted: 'accepted',
  active: 'accepted',
  waiting_for_inspection: 'accepted',
  start_driving: 'accepted',
  return_car: 'accepted',
};

/** What the host sees: without the payment, and without the car's reviews, which would make long lists very large. */
export function reservationRecord(booking: Booking): Reservation {
  const { registrationNo, location = {}, host } = booking.car;
  const more = { registrationNo, location, user: partner(host), reviews: [] };
  const { paymentIntent, ...record } = recordOf(booking, more);
  return { ...record, tag: TAGS[booking.status] ?? 'history' };
}

/** How far a booking has come: the app asks while it waits for the payment. */
export function progressOf({ headers }: Pick<Call, 'headers'>, booking: Booking) {
  const { id, status, refNo, netAmount, currency, isInstant, failure, car } = booking;
  const errorMessage = failure && say(failure, headers['accept-language']);
  return {
    id,
    status,
    refNo,
    listingUUID: car.uuid,
    netAmount,
    currency,
    isInstant,
    errorMessage,
  } satisfies BookingProgress;
}
