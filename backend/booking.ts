import type {
  Booking as BookingRecord,
  BookingStatus,
  HostListing,
  Listing,
  Reservation,
} from 'App/services/records';
import { type Car, type ListedCar, listingRecord } from './car';
import { type Member, partner, publicUser } from './member';
import { HOUR } from './server/clock';
import type { World } from './server/world';

/** One booking as the operator keeps it; guest and host each see their own side of it. */
export interface Booking extends Omit<BookingRecord, 'listing' | 'user'> {
  guest: Member;
  car: ListedCar;
}

export type BookingSeed = Pick<Booking, 'guest' | 'car' | 'status' | 'requestStartAt' | 'requestEndAt'> &
  Partial<Booking>;

const FIRST_ID = 4101;

export function addBooking(world: World, seed: BookingSeed): Booking {
  const id = FIRST_ID + world.bookings.length;
  const hours = (Date.parse(seed.requestEndAt) - Date.parse(seed.requestStartAt)) / HOUR;
  const { basePrice, currency } = seed.car.pricing;
  const netAmount = Math.max(1, Math.ceil(hours / 24)) * basePrice;
  const booking = {
    ...{ id, refNo: `KV${id}`, netAmount, currency, isInstant: seed.car.isInstant },
    ...{ createdAt: world.clock.now().toISOString(), refundToWalletEnabled: true },
    ...{ bookingLines: [], pickupDropoffAddress: [], bookingInspection: [], reviews: {} },
    ...seed,
  };
  world.bookings.push(booking);
  return booking;
}

/** Who books a car learns its number plate and where it stands, and whether it can be booked again. */
const bookedCar = (car: ListedCar): Listing => {
  const { registrationNo, status, location = {} } = car;
  return { ...listingRecord(car), registrationNo, status, location, user: partner(car.host) };
};

export function bookingRecord({ guest, car, ...booking }: Booking): BookingRecord {
  return { ...booking, listing: bookedCar(car), user: partner(guest) };
}

const TAGS: Partial<Record<BookingStatus, Reservation['tag']>> = {
  requested: 'new-request',
  accepted: 'accepted',
  active: 'accepted',
  waiting_for_inspection: 'accepted',
  start_driving: 'accepted',
  return_car: 'accepted',
};

export function reservationRecord({ guest, car, ...booking }: Booking): Reservation {
  const tag = TAGS[booking.status] ?? 'history';
  return { ...booking, tag, listing: bookedCar(car), user: partner(guest) };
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
