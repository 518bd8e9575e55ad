import type { BookableStretch, BookingStatus, Period } from 'App/services/records';
import { appSettings } from './appSettings';
import type { ListedCar } from './car';
import type { Member } from './member';
import { dayOf, instantAt, MINUTE } from './server/clock';
import { refuse } from './server/refusal';
import type { World } from './server/world';

/**
 * Periods that show each answer to a check, counted in days from today, in the default scenario:
 *
 * - over day 20, any car: "booking_exists" for Aina and Putri, who drive another one then
 * - over day 24, a car of Farid, Ling, Kavitha, Agus or Wayan, who take that day off: "not_available" where cars are
 *   booked at once (`isInstant`, as the Perodua Myvi), and a price marked `isOutOfAvailability` where the host is asked
 *   first (as the Honda City); others can be suggested
 *
 * The calendar closes day 24 itself, so choose 23 to 25.
 */
export const NOTED_DAYS = { ownBooking: 20, dayOff: 24 } as const;

const UNDER_WAY: BookingStatus[] = ['active', 'waiting_for_inspection', 'start_driving', 'return_car'];
const HOLDS_A_CAR: BookingStatus[] = ['processing', 'accepted', ...UNDER_WAY];

const overlap = (one: Period, other: Period) =>
  one.requestStartAt < other.requestEndAt && other.requestStartAt < one.requestEndAt;

/** Both instants in one spelling, or nothing where one is missing or no date. */
export function periodOf(start: unknown, end: unknown): Period | null {
  const [from, to] = [start, end].map((instant) => Date.parse(String(instant)));
  if (!from || !to || to < from) return null;
  return { requestStartAt: new Date(from).toISOString(), requestEndAt: new Date(to).toISOString() };
}

const holding = (world: World, car: ListedCar) =>
  world.bookings.filter((booking) => booking.car.uuid === car.uuid && HOLDS_A_CAR.includes(booking.status));

/** Each day from the first to the last is one on which the host offers the car. */
export function isOffered({ country, availability }: ListedCar, { requestStartAt, requestEndAt }: Period) {
  const day = (instant: string) => dayOf(country, instant);
  const ranges = availability.map(({ startDate, endDate }) => [day(startDate), day(endDate)] as const);
  const [first, last] = [day(requestStartAt), day(requestEndAt)];
  return Array.from({ length: last - first + 1 }, (_, index) => first + index).every((one) =>
    ranges.some(([from, to]) => from <= one && one <= to),
  );
}

export const canBeAskedFor = (world: World, car: ListedCar, period: Period) =>
  !holding(world, car).some((booking) => overlap(booking, period)) &&
  (car.allowOutAvailability || isOffered(car, period));

/** Refuses a period in which the member drives already, or in which the car cannot be had. */
export function checkPeriod(world: World, me: Member, car: ListedCar, period: Period): void {
  const mine = world.bookings.filter(({ guest }) => guest === me);
  const counts = ({ status }: { status: BookingStatus }) =>
    status === 'requested' || HOLDS_A_CAR.includes(status);
  if (mine.some((booking) => counts(booking) && overlap(booking, period)))
    throw refuse(409, 'You already have a booking on these dates', { errors: ['booking_exists'] });
  if (!canBeAskedFor(world, car, period))
    throw refuse(409, 'This car is not available on these dates', { errors: ['not_available'] });
}

const HALF_HOUR = 30 * MINUTE;

/** From when, and until when, the car can be had for a trip that starts on the day; other people's trips bound it. */
export function possibleAvailability(world: World, car: ListedCar, startDay: string): BookableStretch {
  const buffer = (appSettings(world).bookingBufferMinutes ?? 0) * MINUTE;
  const readyAfter = (instant: string) => Math.ceil((Date.parse(instant) + buffer) / HALF_HOUR) * HALF_HOUR;
  const morning = instantAt(car.country, dayOf(car.country, startDay), 6);
  const bookings = holding(world, car).sort((a, b) => a.requestStartAt.localeCompare(b.requestStartAt));
  const earlier = bookings.filter(({ requestStartAt }) => requestStartAt <= morning);
  const ready = [world.clock.in(0), ...earlier.map(({ requestEndAt }) => requestEndAt)].map(readyAfter);
  const startDate = new Date(Math.max(Date.parse(morning), ...ready)).toISOString();
  const next = bookings.find(({ requestStartAt }) => requestStartAt > startDate);
  return { startDate, endDate: next?.requestStartAt ?? '' };
}
