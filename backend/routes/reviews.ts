/*
 * Takes reviews and reports of a trip from both sides. Guest and host have routes of their own,
 * but share write and report, which differ only in the side they look the booking up for.
 */
import { bookingAs } from '../booking';
import type { Member } from '../member';
import { type Review, review } from '../reviews';
import { refuse } from '../server/refusal';
import { type Call, member, type Route, shortText, text } from '../server/route';

type MemberCall = Call & { me: Member };

/**
 * Reviews say 'renter' where bookings say 'guest'.
 */
const SIDES = { renter: 'guest', host: 'host' } as const;

/** No star at all is a rating too. */
const isRating = (rating: unknown): rating is number => [0, 1, 2, 3, 4, 5].includes(rating as number);

function write(writtenBy: Review['writtenBy'], call: MemberCall) {
  const booking = bookingAs(SIDES[writtenBy], call);
  const { rating } = call.body;
  // Only a completed trip can be reviewed, whatever the rating.
  if (booking.status !== 'completed') throw refuse(409, 'This trip has not ended yet');
  // 0 passes, but a missing rating or the string '5' does not, as the comparison converts nothing.
  if (!isRating(rating)) throw refuse(422, 'Something is missing', { errors: ['rating'] });
  return review(call.world, booking, { writtenBy, rating, review: shortText(call.body, 'review') });
}

/** The operator's people read it: nothing in the app shows it again. */
function report(writtenBy: Review['writtenBy'], call: MemberCall): void {
  // Both calls are made only for what they refuse.
  bookingAs(SIDES[writtenBy], call);
  text(call.body, 'comment');
}

/** What guest and host say of a trip. */
export const reviewRoutes: Route[] = [
  member('rentReview', 'POST', '/core/v1/booking/:id/review', (call) => write('renter', call)),
  member('hostReview', 'POST', '/core/v1/reservation/:id/review', (call) => write('host', call)),
  member('reportBooking', 'POST', '/core/v1/booking/:id/report', (call) => report('renter', call)),
  member('reportReservation', 'POST', '/core/v1/reservation/:id/report', (call) => report('host', call)),
];
