import type { Dayjs } from 'dayjs';

/** The slider has a step for every ten minutes of a day. */
export const LAST_STEP = 143;

/** From when on a driver can come. */
export const earliestStart = (now: Dayjs) => now.add(1, 'hour');

/**
 * The step at which the thumb stands for a time: the first one that is not before it. From an earlier one, the next step by
 * keyboard could lead to a time at which no driver can come yet.
 */
export const stepOfStart = (start: Dayjs) =>
  Math.min(LAST_STEP, 6 * start.hour() + Math.ceil(start.minute() / 10));

export const startAtStep = (start: Dayjs, step: number) => start.startOf('day').add(10 * step, 'minute');

/** The start once the thumb is released: today, nobody comes within the hour. */
export function releaseStart(start: Dayjs, step: number, now: Dayjs): Dayjs {
  const wanted = startAtStep(start, step);
  const isTooSoon = start.isSame(now, 'day') && wanted.diff(now, 'hour', true) <= 1;
  return isTooSoon ? earliestStart(now) : wanted;
}

/** The same time on another day, "YYYY-MM-DD". Today, it is an hour from now. */
export function moveToDay(start: Dayjs, day: string, now: Dayjs): Dayjs {
  if (day === now.format('YYYY-MM-DD')) return earliestStart(now);
  const [year = 0, month = 1, date = 1] = day.split('-').map(Number);
  return start
    .year(year)
    .month(month - 1)
    .date(date);
}

/** After eight in the evening, no driver can be booked for today any more. */
export const isTodayClosed = (now: Dayjs) => now.isAfter(now.startOf('day').add(20, 'hour'));
