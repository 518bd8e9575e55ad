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

const SIDES = {
  guest: ({ guest }: Booking) => guest,
  host: ({ car }: Booking) => car.host,
};

/** For anybody else it does not exist. */
export const bookingAs = (
  side: keyof typeof SIDES,
  { world, me, params }: Pick<Call, 'world' | 'params'> & { me: Member },
): Booking =>
  found(
    bookingsNow(world).find((booking) => String(booking.id) === params.id && SIDES[side](booking) === me),
    'Booking',
  );

/** Who books a car learns its number plate and where it stands, and whether it can be booked again. */
const bookedCar = (car: ListedCar): Listing => {
  const { registrationNo, status, location = {} } = car;
  const booked = { registrationNo, status, deletedAt: null, location, user: partner(car.host) };
  return { ...listingRecord(car), ...booked };
};

const bookedAt = ({ car, quote: bookingPrice }: Booking): Listing => ({ ...bookedCar(car), bookingPrice });

/** What the guest sees. */
export function bookingRecord(booking: Booking): BookingRecord {
  const { guest, car, quote, promo, failure, ...record } = booking;
  return { ...record, listing: bookedAt(booking), user: partner(guest) };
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
  const { paymentIntent, ...record } = bookingRecord(booking);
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
