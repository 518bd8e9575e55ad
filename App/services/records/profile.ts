import { list, maybe, number, type Of, or, record, text } from 'App/base/shape';
import { Review } from './account';
import { Listing } from './car';
import { RatingSummary } from './common';

/** A member as others see them. */
export const PublicProfile = record({
  createdAt: maybe(text),
  bookings: or(number, 0),
  bookingsHosted: or(number, 0),
  ratings: maybe(RatingSummary),
  /** Given by renters to the member as a host. */
  renterRatings: maybe(RatingSummary),
  /** Given by hosts to the member as a guest. */
  hostRatings: maybe(RatingSummary),
  renterReviews: list(Review),
  hostReviews: list(Review),
  verifiedInfo: list(record({ name: text })),
  listings: list(Listing),
});
export type PublicProfile = Of<typeof PublicProfile>;
