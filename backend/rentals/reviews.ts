import { refuse, shortText, text } from 'backend/base/refusal';
import { stateOf, type World } from 'backend/base/world';
import { type Member, publicUser } from 'backend/person/members';
import type { MemberCall } from 'backend/person/signIns';
import { type Booking, bookingAs } from './bookings';

export interface Review {
  from: Member;
  about: Member;
  /** What the writer was in that booking. */
  writtenBy: 'renter' | 'host';
  booking?: Booking;
  rating: number;
  review: string;
  createdAt: string;
}

export const reviews = stateOf((): Review[] => []);

/** Replaces an earlier review of the same trip: who never got the answer to the first one sends it again. */
function saveReview(
  world: World,
  booking: Booking,
  { writtenBy, ...given }: Pick<Review, 'writtenBy' | 'rating' | 'review'>,
) {
  const { guest, car } = booking;
  const [from, about] = writtenBy === 'renter' ? [guest, car.host] : [car.host, guest];
  const written = { ...given, createdAt: world.clock.now().toISOString() };
  const all = reviews(world);
  const earlier = all.findIndex((one) => one.booking === booking && one.writtenBy === writtenBy);
  if (earlier >= 0) all.splice(earlier, 1);
  all.push({ ...written, from, about, writtenBy, booking });
  booking.reviews[writtenBy] = written;
  return written;
}

function summary(rows: Review[]) {
  // A review without stars does not count.
  const given = rows.map(({ rating }) => rating).filter(Boolean);
  const average = given.length ? given.reduce((sum, rating) => sum + rating, 0) / given.length : 0;
  return { count: rows.length, average };
}

const record = ({ from, rating, review, createdAt }: Review) => ({
  ...{ rating, review, createdAt },
  user: publicUser(from),
});

/** Ratings and reviews of a member, by those who rented from them and by those who hosted them. */
export function reputation(world: World, member: Member) {
  const received = reviews(world).filter(({ about }) => about === member);
  const fromRenters = received.filter(({ writtenBy }) => writtenBy === 'renter');
  const fromHosts = received.filter(({ writtenBy }) => writtenBy === 'host');
  return {
    ratings: summary(received),
    renterRatings: summary(fromRenters),
    hostRatings: summary(fromHosts),
    renterReviews: fromRenters.map(record),
    hostReviews: fromHosts.map(record),
  };
}

const SIDES = { renter: 'guest', host: 'host' } as const;

/** 0 stands for a review without stars. */
const isRating = (rating: unknown): rating is number => [0, 1, 2, 3, 4, 5].includes(rating as number);

/** Saves what the guest ("renter") or the host writes after their trip. */
export function writeReview(writtenBy: Review['writtenBy'], call: MemberCall) {
  const booking = bookingAs(SIDES[writtenBy], call);
  const { rating } = call.body;
  if (booking.status !== 'completed') throw refuse(409, 'This trip has not ended yet');
  if (!isRating(rating)) throw refuse(422, 'Something is missing', { errors: ['rating'] });
  return saveReview(call.world, booking, { writtenBy, rating, review: shortText(call.body, 'review') });
}

/** Only checks the report: people at the operator read it, and the app never shows it again. */
export function checkReport(writtenBy: Review['writtenBy'], call: MemberCall): void {
  bookingAs(SIDES[writtenBy], call);
  text(call.body, 'comment');
}
