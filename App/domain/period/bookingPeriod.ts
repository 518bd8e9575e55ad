import { local, parseLocal } from 'App/base/time';
import type { Dayjs } from 'dayjs';

/** Days are "YYYY-MM-DD", times "hh:mma" on the half hour. All four are null until a period is chosen. */
export interface BookingPeriod {
  startDate: string | null;
  endDate: string | null;
  startTime: string | null;
  endTime: string | null;
}

export const NO_PERIOD: BookingPeriod = { startDate: null, endDate: null, startTime: null, endTime: null };

/** Also reads times such as "12:00 pm" and "9:00am". */
export function momentOf(day: string | null | undefined, time: string | null | undefined): Dayjs | null {
  if (!day || !time) return null;
  const [, hour = '', minute, half = ''] = /^(\d{1,2}):(\d{2})\s*([ap]m)$/i.exec(time.trim()) ?? [];
  return hour
    ? parseLocal(`${day} ${Number(hour)}:${minute}${half.toLowerCase()}`, 'YYYY-MM-DD h:mma')
    : null;
}

export interface Instants {
  requestStartAt: string;
  requestEndAt: string;
}

/** The period as requests name it. Null when it is incomplete, or ends before it starts. */
export function instantsOf(period: Partial<BookingPeriod>): Instants | null {
  const start = momentOf(period.startDate, period.startTime);
  const end = momentOf(period.endDate, period.endTime);
  if (!start || !end?.isAfter(start)) return null;
  return { requestStartAt: start.toISOString(), requestEndAt: end.toISOString() };
}

/** Whether the pick-up lies in the past. People leave the app open for days, with the period that they had chosen. */
export function hasBegun({ startDate, startTime }: Partial<BookingPeriod>): boolean {
  return momentOf(startDate, startTime)?.isBefore(local()) ?? false;
}

/** Without the check, browsers would read "5" as a date, too. */
const parseInstant = (text = '') => (/^\d{4}-\d{2}-\d{2}/.test(text) ? Date.parse(text) : Number.NaN);

/** Milliseconds. The calendar marks each day of a period, so one of many years would freeze the app. */
const MAX_LENGTH = 366 * 86_400_000;

/**
 * Reads the two instants of a link. Answers with `NO_PERIOD` when they are no dates, in the wrong order, or more than a year
 * apart.
 */
export function periodBetween(start: string | undefined, end: string | undefined): BookingPeriod {
  const [from, to] = [parseInstant(start), parseInstant(end)];
  if (!from || !to || to <= from || to - from > MAX_LENGTH) return NO_PERIOD;
  const [first, last] = [local(from), local(to)];
  return {
    startDate: first.format('YYYY-MM-DD'),
    endDate: last.format('YYYY-MM-DD'),
    startTime: first.format('hh:mma'),
    endTime: last.format('hh:mma'),
  };
}

/** The full hours of a period, without the last one if it is only part of an hour. */
export const hoursOf = ({ requestStartAt, requestEndAt }: Instants): number =>
  Math.trunc((Date.parse(requestEndAt) - Date.parse(requestStartAt)) / 3_600_000);

/** The days that a guest pays for: 25 full hours are two days. */
export function getDays(instants: Instants): number {
  const hours = hoursOf(instants);
  return hours < 0 ? 0 : Math.max(1, Math.ceil(hours / 24));
}
