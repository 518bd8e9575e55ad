import type { BookableStretch, BookingStatus, CountryCode, Period, Quote } from 'App/services/records';
import { dayOf, instantAt, MINUTE } from 'backend/base/clock';
import { say } from 'backend/base/messages';
import { refuse } from 'backend/base/refusal';
import type { Call } from 'backend/base/route';
import type { World } from 'backend/base/world';
import type { Car, ListedCar } from 'backend/car/cars';
import { daysBetween, offeredDays } from 'backend/car/days';
import { tripsWith } from 'backend/chauffeur/trips';
import { paymentOf, waitsForPayer } from 'backend/payments/payments';
import type { Member } from 'backend/person/members';
import { type Booking, bookings, byStart, declineRequest } from './bookings';
import { type Extras, quoteFor } from './quote';

const UNDER_WAY: BookingStatus[] = ['active', 'waiting_for_inspection', 'start_driving', 'return_car'];
const HOLDS_A_CAR: BookingStatus[] = ['processing', 'accepted', ...UNDER_WAY];

const overlap = (one: Period, other: Period) =>
  one.requestStartAt < other.requestEndAt && other.requestStartAt < one.requestEndAt;

/** The bookings for which the car is kept. */
export const tripsOf = (world: World, car: Pick<Car, 'uuid'>) =>
  bookings(world).filter((booking) => booking.car.uuid === car.uuid && HOLDS_A_CAR.includes(booking.status));

/**
 * Declines the requests for days on which another guest has the car by now: their guests get the money back, and can book
 * another car. Somebody who has not paid yet doesn't count. Called before each request, after `bookingsNow`.
 */
export function declineOvertaken(world: World): void {
  for (const request of bookings(world).filter(({ status }) => status === 'requested')) {
    const isTaken = tripsOf(world, request.car).some(
      (trip) => trip.status !== 'processing' && overlap(trip, request),
    );
    if (isTaken) declineRequest(request);
  }
}

/** The days of a trip, the first and the last one included. */
const daysOf = (country: CountryCode, { requestStartAt, requestEndAt }: Period) =>
  daysBetween(dayOf(country, requestStartAt), dayOf(country, requestEndAt));

/** The days on which somebody has the car. */
export const bookedDays = (world: World, car: Pick<Car, 'uuid' | 'country'>): number[] => [
  ...new Set(tripsOf(world, car).flatMap((trip) => daysOf(car.country, trip))),
];

/** Whether the host offers the car on every day of the period. */
export function isOffered(car: ListedCar, period: Period) {
  const offered = new Set(offeredDays(car));
  return daysOf(car.country, period).every((day) => offered.has(day));
}

/** The member has left it unpaid. It gives way to the next one that they book. */
export function isLeft(world: World, me: Member | undefined, booking: Booking): boolean {
  const payment = paymentOf(world, booking);
  return booking.guest === me && payment !== undefined && waitsForPayer(payment);
}

/**
 * Whether the car can be had in the period: no guest has it or is paying for it, and its host has booked no driver for it.
 * A booking that `me` has left unpaid doesn't count.
 */
export const isFree = (world: World, car: Pick<Car, 'uuid'>, period: Period, me?: Member) =>
  !tripsOf(world, car).some((booking) => overlap(booking, period) && !isLeft(world, me, booking)) &&
  tripsWith(world, car.uuid, period).length === 0;

export const canBeAskedFor = (world: World, car: ListedCar, period: Period, me?: Member) =>
  isFree(world, car, period, me) && (car.allowOutAvailability || isOffered(car, period));

/** What the car costs a caller for the period, worded in the caller's language. */
export const priceFor = (
  { headers }: Pick<Call, 'headers'>,
  car: ListedCar,
  period: Period,
  extras?: Extras,
): Quote => ({
  ...quoteFor(car, period, (message) => say(message, headers['accept-language']), extras),
  isOutOfAvailability: !isOffered(car, period),
});

/** The member's bookings in the period, those included that wait for their host or for the payment. */
export const ownBookingsIn = (world: World, me: Member, period: Period): Booking[] =>
  bookings(world).filter(
    (booking) =>
      booking.guest === me &&
      (booking.status === 'requested' || HOLDS_A_CAR.includes(booking.status)) &&
      overlap(booking, period),
  );

/** Refuses a period in which the member drives already, or in which the car cannot be had. */
export function checkPeriod(world: World, me: Member, car: ListedCar, period: Period): void {
  if (ownBookingsIn(world, me, period).some((booking) => !isLeft(world, me, booking)))
    throw refuse(409, 'You already have a booking on these dates', { errors: ['booking_exists'] });
  if (!canBeAskedFor(world, car, period, me))
    throw refuse(409, 'This car is not available on these dates', { errors: ['not_available'] });
}

/** How long a car is kept free after a trip, and how long before a trip it has to be booked. */
export const BUFFER_MINUTES = 180;

const HALF_HOUR = 30 * MINUTE;

/** From when until when a trip that starts on that day can last, between the trips of other people. */
export function possibleAvailability(
  world: World,
  car: ListedCar,
  startDay: string,
  me?: Member,
): BookableStretch {
  const readyAfter = (instant: string) =>
    Math.ceil((Date.parse(instant) + BUFFER_MINUTES * MINUTE) / HALF_HOUR) * HALF_HOUR;
  const morning = instantAt(car.country, dayOf(car.country, startDay), 6);
  const trips = tripsOf(world, car)
    .filter((trip) => !isLeft(world, me, trip))
    .sort(byStart);
  let from = Math.max(Date.parse(morning), readyAfter(world.clock.in(0)));
  for (const { requestStartAt, requestEndAt } of trips) {
    if (Date.parse(requestStartAt) <= from) from = Math.max(from, readyAfter(requestEndAt));
  }
  const startDate = new Date(from).toISOString();
  const next = trips.find(({ requestStartAt }) => requestStartAt > startDate);
  return { startDate, endDate: next?.requestStartAt ?? '' };
}
