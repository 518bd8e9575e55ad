import type { CarDetailsParams, VisitOrigin } from 'App/domain/car/visit';
import { type BookingPeriod, instantsOf, NO_PERIOD, periodBetween } from 'App/domain/period/bookingPeriod';

/** What somebody comes to a car's page with. */
export interface Visit {
  /** Uuid of the car. */
  id: string | null;
  period: BookingPeriod;
  origin: VisitOrigin;
}

/** A period that can't be is passed over: the car is still shown. */
export function visitOf({ id, route, origin = 'home', ...given }: NonNullable<CarDetailsParams> = {}): Visit {
  const { startDate = null, endDate = null, startTime = null, endTime = null } = given;
  const period = route
    ? periodBetween(route.startDate, route.endDate)
    : { startDate, endDate, startTime, endTime };
  return { id: (route ? route.id : id) || null, period: instantsOf(period) ? period : NO_PERIOD, origin };
}
