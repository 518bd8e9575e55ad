import type { Booking } from './booking';
import { type Member, publicUser } from './member';
import { stateOf } from './server/state';
import type { World } from './server/world';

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

/** Written again, it takes the place of the earlier one: the answer to that may have got lost. */
export function review(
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
  // Words without a star are no verdict.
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
