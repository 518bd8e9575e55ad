import { localDay } from 'App/base/time';
import { carEventData } from 'App/domain/car/carCard';
import type { CheckoutStepOneParams, VisitOrigin } from 'App/domain/car/visit';
import { type BookingPeriod, hoursOf, type Instants } from 'App/domain/period/bookingPeriod';
import type { ListingDetails, Quote, User } from 'App/services/records';

/** What the member has chosen when the checkout opens. */
export interface Order {
  car: ListingDetails;
  quote: Quote;
  period: BookingPeriod;
  instants: Instants;
  origin: VisitOrigin;
}

/** For analytics, a recommended car was found by the service, not by the member. */
const checkoutOrigin = (origin: VisitOrigin, tags: readonly string[]): VisitOrigin =>
  origin === 'home' && tags.includes('recommended') ? 'algo-recommended' : origin;

export const checkoutParams = ({ car, quote, period, instants, origin }: Order): CheckoutStepOneParams => ({
  ...period,
  item: { ...car, bookingPrice: quote },
  bookingDuration: hoursOf(instants),
  origin: checkoutOrigin(origin, car.tags),
  type: 'delivery',
});

/** The instants at which the first and the last day begin, whatever the times of the period. */
export const daysOf = ({ startDate, endDate }: BookingPeriod) => ({
  requestStartAt: startDate ? localDay(startDate).toISOString() : undefined,
  requestEndAt: endDate ? localDay(endDate).toISOString() : undefined,
});

/** What analytics events tell of an order. */
export function orderEventData(order: Order, member: Pick<User, 'uuid' | 'email'> | null) {
  const { car, quote, period, origin } = order;
  const { requestStartAt, requestEndAt } = daysOf(period);
  return {
    type: car.isInstant ? 'instant' : 'request',
    ...carEventData(car),
    user_uuid: member?.uuid,
    user_email: member?.email,
    start_date: requestStartAt,
    end_date: requestEndAt,
    price: quote.netAmount,
    origin: checkoutOrigin(origin, car.tags),
  };
}
