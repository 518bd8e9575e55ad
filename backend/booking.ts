import type {
  Booking as BookingRecord,
  BookingStatus,
  HostListing,
  Listing,
  Quote,
  Reservation,
} from 'App/services/records';
import { type Car, type ListedCar, listingRecord } from './car';
import { type Member, partner, publicUser } from './member';
import { type Message, say } from './messages';
import type { HeldPromo } from './promos';
import { agreedPrice, quoteFor } from './quote';
import { HOUR } from './server/clock';
import { type Call, found } from './server/route';
import type { World } from './server/world';

/** One booking as the operator keeps it; guest and host each see their own side of it. */
export interface Booking extends Omit<BookingRecord, 'listing' | 'user'> {
  guest: Member;
  car: ListedCar;
  /** As it was agreed on. */
  quote: Quote;
  /** Spent on it, until it comes to nothing. */
  promo?: HeldPromo;
  /** Why it was not paid. */
  failure?: Message;
}

export type BookingSeed = Pick<Booking, 'guest' | 'car' | 'status' | 'requestStartAt' | 'requestEndAt'> &
  Partial<Booking>;

const FIRST_ID = 4101;

export function addBooking(world: World, seed: BookingSeed): Booking {
  const id = FIRST_ID + world.bookings.length;
  const quote = agreedPrice(seed.quote ?? quoteFor(seed.car, seed, say));
  const { netAmount, currency } = quote;
  const booking = {
    ...{ id, refNo: `KV${id}`, netAmount, currency, isInstant: seed.car.isInstant },
    ...{ createdAt: world.clock.now().toISOString(), refundToWalletEnabled: true },
    ...{ bookingLines: [], pickupDropoffAddress: [], bookingInspection: [], reviews: {} },
    ...{ ...seed, quote },
  };
  world.bookings.push(booking);
  return booking;
}

/** From then on a car can be picked up. */
const BEFORE_START = 2 * HOUR;

/** All bookings, as they stand by the world's clock. */
export function bookingsNow({ bookings, clock }: World): Booking[] {
  const latestStart = clock.in(BEFORE_START);
  for (const booking of bookings) {
    if (booking.status === 'accepted' && booking.requestStartAt <= latestStart) booking.status = 'active';
  }
  return bookings;
}

const UNPAID: BookingStatus[] = ['processing', 'payment_failed'];

/** One that was given up before it was paid never is. */
const isPaid = ({ status, failure }: Booking) => !failure && !UNPAID.includes(status);

/** A host hears of a booking once it is paid. */
const SIDES = {
  guest: ({ guest }: Booking) => guest,
  host: (booking: Booking) => (isPaid(booking) ? booking.car.host : undefined),
};

type Side = keyof typeof SIDES;
type MemberCall = Pick<Call, 'world' | 'params'> & { me: Member };

/** Those that the member has made, or those of the member's cars. */
export const bookingsAs = (side: Side, { world, me }: Omit<MemberCall, 'params'>): Booking[] =>
  bookingsNow(world).filter((booking) => SIDES[side](booking) === me);

/** For anybody else it does not exist. */
export const bookingAs = (side: Side, call: MemberCall): Booking =>
  found(
    bookingsAs(side, call).find(({ id }) => String(id) === call.params.id),
    'Booking',
  );

/** The booked car also tells whether it can be booked again. */
function recordOf(booking: Booking, more: Partial<Listing>): BookingRecord {
  const { guest, car, quote: bookingPrice, promo, failure, ...record } = booking;
  const listing = { ...listingRecord(car), status: car.status, deletedAt: null, bookingPrice, ...more };
  return { ...record, listing, user: partner(guest) };
}

/** What the guest sees: until it is paid, no more of car and host than anybody. */
export function bookingRecord(booking: Booking): BookingRecord {
  const { registrationNo, host } = booking.car;
  return recordOf(booking, isPaid(booking) ? { registrationNo, user: partner(host) } : {});
}

const TAGS: Partial<Record<BookingStatus, Reservation['tag']>> = {
  requested: 'new-request',
  accepted: 'accepted',
  active: 'accepted',
  waiting_for_inspection: 'accepted',
  start_driving: 'accepted',
  return_car: 'accepted',
};

/** What the host sees: nothing of how the guest pays. */
export function reservationRecord(booking: Booking): Reservation {
  const { registrationNo, location = {}, host } = booking.car;
  const { paymentIntent, ...record } = recordOf(booking, { registrationNo, location, user: partner(host) });
  return { ...record, tag: TAGS[booking.status] ?? 'history' };
}

/** A listing as its host sees it, with what is going on there. */
export function hostListingRecord(world: World, { host, country, city, ...listing }: Car): HostListing {
  const tags = world.bookings
    .filter(({ car }) => car.uuid === listing.uuid)
    .map(({ status }) => TAGS[status]);
  return {
    ...listing,
    user: publicUser(host),
    bookings: tags.filter((tag) => tag === 'accepted').map(() => ({})),
    bookingRequestsCount: tags.filter((tag) => tag === 'new-request').length,
  };
}
