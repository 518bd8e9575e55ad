/*
 * Shows hosts the bookings of their cars and takes their answers. Bookings are looked up as 'host'
 * throughout, so a member cannot reach those of others here. A request can be answered only while
 * it is 'requested', and it leaves that state as 'accepted', 'pending_refund' or 'withdrawn'.
 */
import { bookingAs, bookingsAs, reservationRecord } from '../booking';
import type { Member } from '../member';
import { refuse } from '../server/refusal';
import { type Call, found, member, type Route, shortText } from '../server/route';

type MemberCall = Call & { me: Member };

/** What a request becomes by the host's answer. A guest who has paid still has to say where the money goes. */
const ANSWERS = { accepted: 'accepted', rejected: 'pending_refund' } as const;

/**
 * Looks at own keys only, so a word that every object inherits, such as 'toString', is no answer.
 */
const isAnswer = (status: unknown): status is keyof typeof ANSWERS => Object.hasOwn(ANSWERS, String(status));

function answer(call: MemberCall) {
  const { id, status } = call.body;
  const reason = shortText(call.body, 'reason');
  // Compared as strings, so that 12 and '12' in the body find the same booking.
  const booking = found(
    bookingsAs('host', call).find((reservation) => String(reservation.id) === String(id)),
    'Booking',
  );
  // All refusals come before the first change, so a refused answer leaves the booking as it was.
  if (!isAnswer(status)) throw refuse(422, 'Unknown answer', { errors: ['status'] });
  if (status === 'rejected' && !reason.trim())
    throw refuse(422, 'The reason is missing', { errors: ['reason'] });
  if (booking.status === 'withdrawn') throw refuse(409, 'This request no longer stands');
  if (booking.status !== 'requested') throw refuse(409, 'This request was answered already');
  booking.status = ANSWERS[status];
  if (status === 'rejected') {
    booking.reason = reason;
    // A rejected request was just set to 'pending_refund'. It stays so only if the refund can go
    // to the wallet; otherwise there is nothing left to choose and it ends as 'withdrawn'.
    if (!booking.refundToWalletEnabled) booking.status = 'withdrawn';
  }
  return reservationRecord(booking);
}

/** The bookings of the member's own cars. */
export const reservationRoutes: Route[] = [
  member('getReservation', 'GET', '/core/v1/reservation', (call) =>
    bookingsAs('host', call)
      .sort((a, b) => a.requestStartAt.localeCompare(b.requestStartAt))
      .map(reservationRecord),
  ),
  member('getRequestsCounts', 'GET', '/core/v1/reservation/requests/count', (call) => {
    const requests = bookingsAs('host', call).filter(({ status }) => status === 'requested');
    // Each open request falls into one of the two counts: of 5 requests with 2 for days outside
    // the car's availability, 3 and 2 are reported.
    const forOtherDays = requests.filter(({ meta }) => meta?.isOutOfAvailability).length;
    return {
      bookingRequestCount: requests.length - forOtherDays,
      availabilityRequestCount: forOtherDays,
    };
  }),
  member('getReservationDetails', 'GET', '/core/v1/reservation/:id', (call) =>
    reservationRecord(bookingAs('host', call)),
  ),
  member('patchReservation', 'PATCH', '/core/v1/reservation', answer),
];
