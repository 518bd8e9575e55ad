import { localDay } from 'App/base/time';
import { aboutCar } from 'App/domain/car/carCard';
import type { CheckoutStepOneParams, VisitOrigin } from 'App/domain/car/visit';
import { type BookingPeriod, hoursOf, type Instants } from 'App/domain/period/bookingPeriod';
import type { ListingDetails, Quote, User } from 'App/services/records';

/** What the member goes on to the checkout with. */
export interface Order {
  car: ListingDetails;
  quote: Quote;
  period: BookingPeriod;
  instants: Instants;
  /** Of the visit. */
  origin: VisitOrigin;
}

/** Cars that the service put before others count as its own finds. */
export const originAtNext = (origin: VisitOrigin, tags: readonly string[]): VisitOrigin =>
  origin === 'home' && tags.includes('recommended') ? 'algo-recommended' : origin;

export const checkoutOf = ({ car, quote, period, instants, origin }: Order): CheckoutStepOneParams => ({
  ...period,
  item: { ...car, bookingPrice: quote },
  bookingDuration: hoursOf(instants),
  origin: originAtNext(origin, car.tags),
  type: 'delivery',
});

/** The days alone, from midnight to midnight. */
export const daysOf = ({ startDate, endDate }: BookingPeriod) => ({
  requestStartAt: startDate ? localDay(startDate).toISOString() : undefined,
  requestEndAt: endDate ? localDay(endDate).toISOString() : undefined,
});

/** What is told of an order that goes on to the checkout. */
export function requestBookOf(order: Order, member: Pick<User, 'uuid' | 'email'> | null) {
  const { car, quote, period, origin } = order;
  const { requestStartAt, requestEndAt } = daysOf(period);
  return {
    type: car.isInstant ? 'instant' : 'request',
    ...aboutCar(car),
    user_uuid: member?.uuid,
    user_email: member?.email,
    start_date: requestStartAt,
    end_date: requestEndAt,
    price: quote.netAmount,
    origin: originAtNext(origin, car.tags),
  };
}
