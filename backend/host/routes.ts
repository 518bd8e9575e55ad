/*
 * Answers the requests with which hosts manage their cars, the days on offer, and the bookings of
 * those cars. Each handler first looks up the car or booking among those of the caller, then
 * refuses what does not fit, and only then writes, so that a refused request changes nothing.
 * Changes of days all end in `setDays`, which replaces the whole set, so adding or withdrawing a
 * range starts from the days offered now. Bookings are read through `bookingsAs` and leave as the
 * records that `reservationRecord` makes.
 */
import type { HostListing } from 'App/services/records';
import { DAY, dayOf, periodOf } from 'backend/base/clock';
import { found, refuse, shortText } from 'backend/base/refusal';
import type { Call } from 'backend/base/route';
import type { World } from 'backend/base/world';
import { cars } from 'backend/car/cars';
import { daysBetween, offeredDays } from 'backend/car/days';
import { tripsWith } from 'backend/chauffeur/trips';
import { type MemberCall, member } from 'backend/person/signIns';
import { bookedDays, isFree } from 'backend/rentals/availability';
import {
  type Booking,
  bookingAs,
  bookingsAs,
  byStart,
  declineRequest,
  reservationRecord,
  TAGS,
} from 'backend/rentals/bookings';
import { checkReport, writeReview } from 'backend/rentals/reviews';
import { changeListing, hostListingRecord, ownCar, setDays } from './listings';

/** Refuses a yes while the car is kept for a driver's trip, or for a guest who is paying. */
function checkCar({ world }: MemberCall, booking: Booking): void {
  // A driver's trip is looked for first, so a host for whom both hold reads about that one.
  if (tripsWith(world, booking.car.uuid, booking).length > 0)
    throw refuse(409, 'You have a driver for this car at that time already');
  if (!isFree(world, booking.car, booking))
    throw refuse(409, 'Another guest is paying for these dates. Please try again later');
}

function answerRequest(call: MemberCall) {
  const { id, status } = call.body;
  const reason = shortText(call.body, 'reason');
  // Only bookings of the caller's cars are searched. The ids are compared as texts, so a number
  // and its text both fit.
  const booking = found(
    bookingsAs('host', call).find((reservation) => String(reservation.id) === String(id)),
    'Booking',
  );
  if (status !== 'accepted' && status !== 'rejected')
    throw refuse(422, 'Unknown answer', { errors: ['status'] });
  if (status === 'rejected' && !reason.trim())
    throw refuse(422, 'The reason is missing', { errors: ['reason'] });
  // Tested before the general case below, so that the host learns that the request was withdrawn
  // and not answered.
  if (booking.status === 'withdrawn') throw refuse(409, 'This request no longer stands');
  if (booking.status !== 'requested') throw refuse(409, 'This request was answered already');
  // Must stand before the status is written. If the car is not free, the request stays "requested"
  // and can be accepted later.
  if (status === 'accepted') checkCar(call, booking);
  if (status === 'accepted') booking.status = 'accepted';
  else declineRequest(booking, reason);
  return reservationRecord(booking);
}

function deleteCar(call: MemberCall): void {
  const car = ownCar(call);
  // The counts come from the record that the host sees, so a car can be taken down just when it
  // shows neither bookings nor open requests.
  const { bookings, bookingRequestsCount } = hostListingRecord(call.world, car);
  if (bookings.length > 0 || bookingRequestsCount > 0)
    throw refuse(409, 'This car has bookings', { errors: ['active_bookings'] });
  // The date is set on the object, which is then taken out of the world's own list in place. From
  // then on `ownCar` no longer finds it.
  car.deletedAt = call.world.clock.in(0);
  cars(call.world).splice(cars(call.world).indexOf(car), 1);
}

/** Adds the days from one instant to another to those on which the car is offered. */
function offerDays(call: MemberCall): HostListing {
  const car = ownCar(call);
  const period = periodOf(call.body.startDate, call.body.endDate);
  if (!period) throw refuse(422, 'Something is missing', { errors: ['startDate', 'endDate'] });
  // Instants become day numbers in the country of the car, as the same instant can fall on
  // different days. The period has two ends, so the zeros below only satisfy the types.
  const [first, last] = [period.requestStartAt, period.requestEndAt].map((instant) =>
    dayOf(car.country, instant),
  );
  // `setDays` replaces what is offered, so the present days go in along with the new ones.
  return setDays(call.world, car, [...offeredDays(car), ...daysBetween(first ?? 0, last ?? 0)]);
}

function withdrawRange(call: MemberCall): HostListing {
  const car = ownCar(call);
  const range = found(
    car.availability.find(({ id }) => id === call.params.id),
    'Range',
  );
  // A copy of the car with this range alone gives the days of the range.
  const days = offeredDays({ ...car, availability: [range] });
  const booked = bookedDays(call.world, car);
  // One booked day keeps the whole range. With days 10 to 12 in the range and a booking on day 11,
  // the host gets a 409; without this test, `setDays` would put day 11 back and the host would see
  // a part of the range remain.
  if (days.some((day) => booked.includes(day)))
    throw refuse(409, 'There are bookings on these dates', { errors: ['active_bookings'] });
  return setDays(
    call.world,
    car,
    offeredDays(car).filter((day) => !days.includes(day)),
  );
}

/**
 * The app reads a host's bookings again every few seconds and shows ended ones for seven days, so older ones are left out.
 * The page of each car has them all.
 */
const isLongOver = ({ clock }: World, { status, bookingEndAt, requestEndAt }: Booking) =>
  !TAGS[status] && (bookingEndAt ?? requestEndAt) < clock.in(-7 * DAY);

/** These share a path. The query tells them apart: with a `uuid` it asks for all bookings of that car. */
const oneBooking = member('getReservationDetails', 'GET', '/core/v1/reservation/:id', (call) =>
  reservationRecord(bookingAs('host', call)),
);
/**
 * Not in the list of routes by itself: the entry made from `oneBooking` hands over to it when the
 * query has a `uuid`.
 */
const bookingsOfCar = member('getListingReservation', 'GET', '/core/v1/reservation/:uuid', (call) => {
  // `filter` makes a new list, so sorting and reversing here leave the stored order alone.
  const all = bookingsAs('host', call)
    .filter(({ car }) => car.uuid === call.query.uuid)
    .sort(byStart)
    .map(reservationRecord);
  // Of those that are over, hosts look for the latest.
  const past = all.filter(({ tag }) => tag === 'history').reverse();
  // What is open or to come stands first, earliest first, and then what is over, latest first.
  // Past trips from the 1st, 5th and 9th come as 9th, 5th, 1st.
  return [...all.filter(({ tag }) => tag !== 'history'), ...past];
});

export const hostRoutes = [
  member('getMyCars', 'GET', '/core/v1/listings', ({ world, me }) =>
    cars(world)
      .filter(({ host }) => host === me)
      .map((car) => hostListingRecord(world, car)),
  ),
  // The app sends its own count of requests, which is ignored: the bookings tell.
  member('patchListingData', 'PATCH', '/core/v1/listings/:uuid', (call) => changeListing(call, ownCar(call))),
  member('deleteListing', 'POST', '/core/v1/listings/delete-requests/:uuid', deleteCar),
  member('addDates', 'POST', '/core/v1/listings/:uuid/availability', offerDays),
  member('deleteDate', 'DELETE', '/core/v1/listings/:uuid/availability/:id', withdrawRange),

  member('getReservation', 'GET', '/core/v1/reservation', (call) =>
    bookingsAs('host', call)
      .filter((booking) => !isLongOver(call.world, booking))
      .sort(byStart)
      .map(reservationRecord),
  ),
  member('getRequestsCounts', 'GET', '/core/v1/reservation/requests/count', (call) => {
    // Each open request is counted once, under one of two numbers. Of five requests, two of them
    // for days that are not on offer, the answer is 3 and 2.
    const requests = bookingsAs('host', call).filter(({ status }) => status === 'requested');
    const forOtherDays = requests.filter(({ meta }) => meta?.isOutOfAvailability).length;
    return {
      bookingRequestCount: requests.length - forOtherDays,
      availabilityRequestCount: forOtherDays,
    };
  }),
  { ...oneBooking, run: (call: Call) => (call.query.uuid ? bookingsOfCar : oneBooking).run(call) },
  member('patchReservation', 'PATCH', '/core/v1/reservation', answerRequest),
  member('hostReview', 'POST', '/core/v1/reservation/:id/review', (call) => writeReview('host', call)),
  member('reportReservation', 'POST', '/core/v1/reservation/:id/report', (call) => checkReport('host', call)),
];
