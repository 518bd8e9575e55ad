/*
 * Puts a request's start and end into one line, days first and hours after.
 */
import { local } from 'App/base/time';

/** "12 - 14 Mar 2022, 06:00 pm - 09:30 am" */
export function requestPeriod(requestStartAt: string, requestEndAt: string): string {
  // Month and year are printed from the end alone.
  const [start, end] = [local(requestStartAt), local(requestEndAt)];
  const days = `${start.format('DD')} - ${end.format('DD MMM YYYY')}`;
  return `${days}, ${start.format('hh:mm a')} - ${end.format('hh:mm a')}`;
}
