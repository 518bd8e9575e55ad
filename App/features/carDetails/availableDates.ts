import { localDay } from 'App/base/time';
import type { Listing } from 'App/services/records';
import { daysBetween } from 'App/ui/dates/monthDays';

const dayOf = (instant: string) => localDay(instant).format('YYYY-MM-DD');

/** The days from `today` on for which the host offers the car, in order. Undefined if the host has named no days at all. */
export function availableDates({ availability }: Pick<Listing, 'availability'>, today: string) {
  if (availability.length === 0) return undefined;
  return availability
    .flatMap(({ startDate, endDate }) => {
      const first = dayOf(startDate);
      return daysBetween(first < today ? today : first, dayOf(endDate));
    })
    .sort();
}
