import type { CarDetailsParams, VisitOrigin } from 'App/domain/car/visit';
import {
  type BookingPeriod,
  hasBegun,
  instantsOf,
  NO_PERIOD,
  periodBetween,
} from 'App/domain/period/bookingPeriod';

/** What somebody opens a car's page with. */
export interface Visit {
  /** Uuid of the car; null when a link lacks it. */
  id: string | null;
  period: BookingPeriod;
  origin: VisitOrigin;
}

/** Leaves out a period that is incomplete or impossible, such as one in the past: the car's page opens without it. */
export function visitOf({ id, route, origin = 'home', ...given }: NonNullable<CarDetailsParams> = {}): Visit {
  const { startDate = null, endDate = null, startTime = null, endTime = null } = given;
  const period = route
    ? periodBetween(route.startDate, route.endDate)
    : { startDate, endDate, startTime, endTime };
  return {
    id: (route ? route.id : id) || null,
    period: instantsOf(period) && !hasBegun(period) ? period : NO_PERIOD,
    origin,
  };
}
