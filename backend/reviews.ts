import { type Member, publicUser } from './member';
import { stateOf } from './server/state';
import type { World } from './server/world';

export interface Review {
  from: Member;
  about: Member;
  /** What the writer was in that booking. */
  writtenBy: 'renter' | 'host';
  rating: number;
  review: string;
  createdAt: string;
}

export const reviews = stateOf((): Review[] => []);

const summary = (rows: Review[]) => ({
  count: rows.length,
  average: rows.length ? rows.reduce((sum, { rating }) => sum + rating, 0) / rows.length : 0,
});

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
