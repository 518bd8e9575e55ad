import { type Instant, local, parseLocal } from 'App/base/time';

/** "3 Jan - 5 Jan"; null while the period lacks an end. */
export function periodLabel(startDate: string | null, endDate: string | null): string | null {
  const [start, end] = [startDate, endDate].map((day) => day && parseLocal(day, 'YYYY-MM-DD'));
  return start && end ? `${start.format('D MMM')} - ${end.format('D MMM')}` : null;
}

const moment = (instant: Instant) => local(instant).format('D MMM, hh:mma');

/** "3 Jan, 01:30pm - 5 Jan, 10:00am", of instants. */
export const instantsLabel = (start?: string | null, end?: string | null) =>
  start && end ? `${moment(start)} - ${moment(end)}` : null;
