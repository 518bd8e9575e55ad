import { type BookingPeriod, getDays, hoursOf, instantsOf } from 'App/domain/period/bookingPeriod';
import type { Listing } from 'App/services/records';

/** The nudge names what is missing to a discount; the general form names the discounts themselves. */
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

/** Rentals of so many days are close enough to the next discount to be told of it. */
const NEAR_A_WEEK = { from: 4, to: 6 };
const NEAR_A_MONTH = { from: 20, to: 29 };

/** The discounts that would lower the price of a rental. A car that does not give one is never said to. */
export function discountHints(
  { pricing }: Pick<Listing, 'pricing'>,
  period: Partial<BookingPeriod>,
): DiscountHints {
  const discountFrom = (unit: string, duration: number) => {
    const row = pricing.list.find((one) => one.unit === unit && one.duration === duration);
    // Such as 100 - 66.6, which is not quite 33.4 to a computer.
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
