import { parseLocal } from 'App/base/time';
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
