import { type BookingPeriod, getDays, hoursOf, instantsOf } from 'App/domain/period/bookingPeriod';
import type { Listing } from 'App/services/records';

/**
 * Either says how many more days the rental needs for a discount (`numOfDays`, `percentage`), or names the discounts for a
 * week and a month (the other fields).
 */
export interface LongRentalHint {
  numOfDays?: number;
  percentage?: string;
  numberOfDaysAlert?: number;
  dayAlertPercent?: number;
  numberOfMonthsAlert?: number;
  monthAlertPercent?: number;
}

export interface ShortRentalHint {
  noOfHours?: number;
  percentage?: string;
  currency?: string;
}

interface DiscountHints {
  weeklyMonthly?: LongRentalHint;
  hourly?: ShortRentalHint;
}

/** Rentals of this many days are so close to the next discount that the page names it. */
const NEAR_A_WEEK = { from: 4, to: 6 };
const NEAR_A_MONTH = { from: 20, to: 29 };

/** The discounts that the page names for a car and a period. A car without them gets no hint. */
export function discountHints(
  { pricing }: Pick<Listing, 'pricing'>,
  period: Partial<BookingPeriod>,
): DiscountHints {
  const discountFrom = (unit: string, duration: number) => {
    const row = pricing.list.find((one) => one.unit === unit && one.duration === duration);
    // Rounded, as 100 - 66.6 gives 33.400000000000006.
    return row && { duration, percent: +(100 - row.value).toFixed(2) };
  };
  const week = discountFrom('days', 7);
  const month = discountFrom('days', 30);
  const halfDay = discountFrom('hours', 12);
  const instants = instantsOf(period);

  if (!instants) {
    return {
      weeklyMonthly: (week || month) && {
        numberOfDaysAlert: week?.duration,
        dayAlertPercent: week?.percent,
        numberOfMonthsAlert: month?.duration,
        monthAlertPercent: month?.percent,
      },
      hourly: halfDay && { currency: pricing.currency },
    };
  }
  const days = getDays(instants);
  const isNear = ({ from, to }: typeof NEAR_A_WEEK) => days >= from && days <= to;
  const next = (isNear(NEAR_A_WEEK) && week) || (isNear(NEAR_A_MONTH) && month) || undefined;
  return {
    weeklyMonthly: next && { numOfDays: next.duration - days, percentage: `${next.percent}%` },
    hourly:
      halfDay && hoursOf(instants) <= halfDay.duration
        ? { noOfHours: halfDay.duration, percentage: `${halfDay.percent}%` }
        : undefined,
  };
}
