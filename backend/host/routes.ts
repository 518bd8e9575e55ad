import type { HostListing } from 'App/services/records';
import { found, refuse, shortText } from 'backend/base/refusal';
import type { World } from 'backend/base/world';
import { type Car, cars } from 'backend/car/cars';
import { publicUser } from 'backend/person/members';
import { type MemberCall, member } from 'backend/person/signIns';
import { bookingAs, bookings, bookingsAs, reservationRecord, TAGS } from 'backend/rentals/bookings';
import { checkReport, writeReview } from 'backend/rentals/reviews';

/** What a booking becomes by the host's answer. When the host declines, the guest chooses where the money goes. */
const ANSWERS = { accepted: 'accepted', rejected: 'pending_refund' } as const;

const isAnswer = (status: unknown): status is keyof typeof ANSWERS => Object.hasOwn(ANSWERS, String(status));

function answerRequest(call: MemberCall) {
  const { id, status } = call.body;
  const reason = shortText(call.body, 'reason');
  const booking = found(
    bookingsAs('host', call).find((reservation) => String(reservation.id) === String(id)),
    'Booking',
  );
  if (!isAnswer(status)) throw refuse(422, 'Unknown answer', { errors: ['status'] });
  if (status === 'rejected' && !reason.trim())
    throw refuse(422, 'The reason is missing', { errors: ['reason'] });
  if (booking.status === 'withdrawn') throw refuse(409, 'This request no longer stands');
  if (booking.status !== 'requested') throw refuse(409, 'This request was answered already');
  booking.status = ANSWERS[status];
  if (status === 'rejected') {
    booking.reason = reason;
    if (!booking.refundToWalletEnabled) booking.status = 'withdrawn';
  }
  return reservationRecord(booking);
}

/** A listing as its host sees it, with the number of bookings and requests. */
function hostListingRecord(world: World, { host, country, city, ...listing }: Car): HostListing {
  const tags = bookings(world)
    .filter(({ car }) => car.uuid === listing.uuid)
    .map(({ status }) => TAGS[status]);
  return {
    ...listing,
    user: publicUser(host),
    bookings: tags.filter((tag) => tag === 'accepted').map(() => ({})),
    bookingRequestsCount: tags.filter((tag) => tag === 'new-request').length,
  };
}

export const hostRoutes = [
  member('getMyCars', 'GET', '/core/v1/listings', ({ world, me }) =>
    cars(world)
      .filter(({ host }) => host === me)
      .map((car) => hostListingRecord(world, car)),
  ),
  // The app sends its own count of requests, which is ignored: the bookings tell.
  member('patchListingData', 'PATCH', '/core/v1/listings/:uuid', ({ world, me, params }) => {
    const car = cars(world).find(({ uuid, host }) => uuid === params.uuid && host === me);
    return hostListingRecord(world, found(car, 'Car'));
  }),

  member('getReservation', 'GET', '/core/v1/reservation', (call) =>
    bookingsAs('host', call)
      .sort((a, b) => a.requestStartAt.localeCompare(b.requestStartAt))
      .map(reservationRecord),
  ),
  member('getRequestsCounts', 'GET', '/core/v1/reservation/requests/count', (call) => {
    const requests = bookingsAs('host', call).filter(({ status }) => status === 'requested');
    const forOtherDays = requests.filter(({ meta }) => meta?.isOutOfAvailability).length;
    return {
      bookingRequestCount: requests.length - forOtherDays,
      availabilityRequestCount: forOtherDays,
    };
  }),
  member('getReservationDetails', 'GET', '/core/v1/reservation/:id', (call) =>
    reservationRecord(bookingAs('host', call)),
  ),
  member('patchReservation', 'PATCH', '/core/v1/reservation', answerRequest),
  member('hostReview', 'POST', '/core/v1/reservation/:id/review', (call) => writeReview('host', call)),
  member('reportReservation', 'POST', '/core/v1/reservation/:id/report', (call) => checkReport('host', call)),
];
