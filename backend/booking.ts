import type { Booking as BookingRecord, BookingStatus, Reservation } from 'App/services/records';
import { type ListedCar, listingRecord } from './car';
import { type Member, publicUser } from './member';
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
  const booking = { id, refNo: `KV${id}`, netAmount, currency, isInstant: seed.car.isInstant, ...seed };
  world.bookings.push(booking);
  return booking;
}

export function bookingRecord({ guest, car, ...booking }: Booking): BookingRecord {
  return { ...booking, listing: listingRecord(car) };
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
  const listing = { ...listingRecord(car), registrationNo: car.registrationNo };
  return { ...booking, tag, listing, user: publicUser(guest) };
}
