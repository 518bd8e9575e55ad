import { local, parseLocal } from 'App/base/time';
import type { Dayjs } from 'dayjs';

/**
 * The period of a search or a booking, as screens hand it on: days "YYYY-MM-DD", times on the half hour as "hh:mma".
 * All are null while no period is chosen.
 */
export interface BookingPeriod {
  startDate: string | null;
  endDate: string | null;
  startTime: string | null;
  endTime: string | null;
}

export const NO_PERIOD: BookingPeriod = { startDate: null, endDate: null, startTime: null, endTime: null };

/** "12:00 pm" and "9:00am" are read as well. */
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

/** What requests say of a period; null while it is not complete, or ends before it begins. */
export function instantsOf(period: Partial<BookingPeriod>): Instants | null {
  const start = momentOf(period.startDate, period.startTime);
  const end = momentOf(period.endDate, period.endTime);
  if (!start || !end?.isAfter(start)) return null;
  return { requestStartAt: start.toISOString(), requestEndAt: end.toISOString() };
}

/** Browsers also take "5" for a date. */
const parseInstant = (text = '') => (/^\d{4}-\d{2}-\d{2}/.test(text) ? Date.parse(text) : Number.NaN);

/** A calendar marks each day of a period: those of centuries would stop the app. */
const LONGEST_LINK = 366 * 86_400_000;

/** The period of a link, which names instants. None when they are no dates, past, in the wrong order, or over a year apart. */
export function periodBetween(start: string | undefined, end: string | undefined): BookingPeriod {
  const [from, to] = [parseInstant(start), parseInstant(end)];
  if (!from || !to || from < Date.now() || to <= from || to - from > LONGEST_LINK) return NO_PERIOD;
  const [first, last] = [local(from), local(to)];
  return {
    startDate: first.format('YYYY-MM-DD'),
    endDate: last.format('YYYY-MM-DD'),
    startTime: first.format('hh:mma'),
    endTime: last.format('hh:mma'),
  };
}

/** Whole hours; what is begun does not count. */
export const hoursOf = ({ requestStartAt, requestEndAt }: Instants): number =>
  Math.trunc((Date.parse(requestEndAt) - Date.parse(requestStartAt)) / 3_600_000);

/** Days that are paid for: each begun one, counted by whole hours. */
export function getDays(instants: Instants): number {
  const hours = hoursOf(instants);
  return hours < 0 ? 0 : Math.max(1, Math.ceil(hours / 24));
}
