import { localDay } from 'App/base/time';
import type { Listing } from 'App/services/records';
import { daysBetween } from 'App/ui/dates/monthDays';

const dayOf = (instant: string) => localDay(instant).format('YYYY-MM-DD');

/** The days from `today` on, in order, on which the host offers the car; undefined when there are no ranges at all. */
export function availableDates({ availability }: Pick<Listing, 'availability'>, today: string) {
  if (availability.length === 0) return undefined;
  return availability
    .flatMap(({ startDate, endDate }) => {
      const first = dayOf(startDate);
      return daysBetween(first < today ? today : first, dayOf(endDate));
    })
    .sort();
}
