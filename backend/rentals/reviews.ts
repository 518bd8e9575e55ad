import type { Review } from 'App/services/records';
import { refuse, shortText, text } from 'backend/base/refusal';
import type { World } from 'backend/base/world';
import { ratingsOf } from 'backend/car/cars';
import { type Member, publicUser } from 'backend/person/members';
import type { MemberCall } from 'backend/person/signIns';
import { type Booking, bookingAs, bookings } from './bookings';

/** Who has written the review: the guest ("renter") or the host. */
type Writer = keyof Booking['reviews'];

/**
 * Keeps the review with its booking, and that of a guest with the car, too. Replaces an earlier one of the same trip: who
 * never got the answer to the first one sends it again.
 */
export function saveReview(
  { reviews, guest, car }: Booking,
  writtenBy: Writer,
  written: Pick<Review, 'rating' | 'review' | 'createdAt'>,
): Review {
  const earlier = reviews[writtenBy];
  const review = { ...written, user: publicUser(writtenBy === 'renter' ? guest : car.host) };
  reviews[writtenBy] = review;
  if (writtenBy === 'renter') car.reviews = [review, ...car.reviews.filter((other) => other !== earlier)];
  return review;
}

/** Ratings and reviews of a member, by those who rented from them and by those who hosted them. */
export function reputation(world: World, member: Member) {
  const trips = [...bookings(world)].sort((a, b) => b.requestEndAt.localeCompare(a.requestEndAt));
  const hosted = trips.filter(({ car }) => car.host === member);
  const rented = trips.filter(({ guest }) => guest === member);
  const renterReviews = hosted.flatMap(({ reviews }) => reviews.renter ?? []);
  const hostReviews = rented.flatMap(({ reviews }) => reviews.host ?? []);
  return {
    ratings: ratingsOf([...renterReviews, ...hostReviews]),
    renterRatings: ratingsOf(renterReviews),
    renterReviews,
    hostRatings: ratingsOf(hostReviews),
    hostReviews,
  };
}

const SIDES = { renter: 'guest', host: 'host' } as const;

/** 0 stands for a review without stars. */
const isRating = (rating: unknown): rating is number => [0, 1, 2, 3, 4, 5].includes(rating as number);

/** Saves what the guest ("renter") or the host writes after their trip. */
export function writeReview(writtenBy: Writer, call: MemberCall) {
  const booking = bookingAs(SIDES[writtenBy], call);
  const { rating } = call.body;
  if (booking.status !== 'completed') throw refuse(409, 'This trip has not ended yet');
  if (!isRating(rating)) throw refuse(422, 'Something is missing', { errors: ['rating'] });
  const createdAt = call.world.clock.in(0);
  return saveReview(booking, writtenBy, { rating, review: shortText(call.body, 'review'), createdAt });
}

/** Only checks the report: people at the operator read it, and the app never shows it again. */
export function checkReport(writtenBy: Writer, call: MemberCall): void {
  bookingAs(SIDES[writtenBy], call);
  text(call.body, 'comment');
}
