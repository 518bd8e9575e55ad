import { addDays, daysBetween } from 'App/ui/dates/monthDays';
import type { Dayjs } from 'dayjs';
import { type BookingPeriod, momentOf } from './bookingPeriod';

export type Handover = 'pickup' | 'dropoff';

/** A period with both days and both times. */
export type ChosenPeriod = { [Field in keyof BookingPeriod]: string };

/** When a car is free for a booking that starts on the chosen day. `till` is null when nobody has booked it afterwards. */
export interface CarWindow {
  from: Dayjs;
  till: Dayjs | null;
}

export interface Limits {
  now: Dayjs;
  /** Minutes that hosts need to answer before the earliest pick-up. Applies to a search over all cars. */
  bufferMinutes: number;
  /** The hours in which people can pick up and return cars, such as "6:00am" and "11:30pm". */
  day: { start: string; end: string };
  /** For the period of one car, its own window replaces the buffer. Null until it has loaded: then only the past is closed. */
  car?: CarWindow | null;
}

const STEP_MINUTES = 30;
const STEPS_AN_HOUR = 60 / STEP_MINUTES;
/** The latest times for a booking of one day. */
const LAST_TIMES = { startTime: '11:00pm', endTime: '11:30pm' };

const timeOf = (moment: Dayjs) => moment.locale('en').format('hh:mma');

/** Half hours since midnight. A time between two of them, such as 10:15, counts as the full hour. */
export function stepOf(time: string): number {
  const [, hour = '0', minute, half = ''] = /^(\d{1,2}):(\d{2})\s*([ap])m$/i.exec(time) ?? [];
  const hours = (Number(hour) % 12) + (half.toLowerCase() === 'p' ? 12 : 0);
  return hours * STEPS_AN_HOUR + (minute === '30' ? 1 : 0);
}

export function timeOfStep(step: number): string {
  const hour = Math.floor(step / STEPS_AN_HOUR) % 24;
  const shown = String(hour % 12 || 12).padStart(2, '0');
  return `${shown}:${step % STEPS_AN_HOUR ? '30' : '00'}${hour < 12 ? 'am' : 'pm'}`;
}

/** The next half hour, plus the time that hosts need to answer. */
export const earliestPickup = ({ now, bufferMinutes }: Pick<Limits, 'now' | 'bufferMinutes'>): Dayjs =>
  now.startOf('minute').add(STEP_MINUTES - (now.minute() % STEP_MINUTES) + bufferMinutes, 'minute');

const dayOf = (moment: Dayjs) => moment.format('YYYY-MM-DD');
const endOf = (limits: Limits, day: string) => momentOf(day, limits.day.end);

/** Whether it is too late to pick up a car today: at the last time of the day, or after it. */
export function isTodayOver(limits: Limits): boolean {
  const earliest = earliestPickup(limits);
  const end = endOf(limits, dayOf(limits.now));
  return end !== null && !earliest.isBefore(end);
}

/** The days from `startDate` on that end before the car can be picked up. Empty until its window has loaded. */
export function daysBeforePickup(startDate: string, limits: Limits): string[] {
  const from = limits.car?.from;
  if (!from) return [];
  const first = dayOf(from);
  const isTooLate = from.isAfter(endOf(limits, first));
  return daysBetween(startDate, isTooLate ? first : addDays(first, -1));
}

/** The earliest pick-up on the first day, and the latest return on the last. Null when any time of the day will do. */
function boundsOf(period: ChosenPeriod, limits: Limits) {
  const { now, car } = limits;
  if (car !== undefined) {
    const soonest = earliestPickup({ now, bufferMinutes: 0 });
    const first = car?.from.isAfter(soonest) ? car.from : soonest;
    const from = dayOf(first) === period.startDate ? first : null;
    const till = car?.till && dayOf(car.till) === period.endDate ? car.till : null;
    return { from, till };
  }
  if (period.startDate !== dayOf(now)) return { from: null, till: null };
  const earliest = earliestPickup(limits);
  const start = momentOf(period.startDate, limits.day.start);
  return { from: start && earliest.isBefore(start) ? start : earliest, till: null };
}

/** Moves the times of a period into what its days allow. `changed` is what the person has just chosen. */
export function adjustTimes(period: ChosenPeriod, limits: Limits, changed: Handover | 'days'): ChosenPeriod {
  const { startDate, endDate } = period;
  const isOneDay = startDate === endDate;
  const { from, till } = boundsOf(period, limits);
  let pickup = momentOf(startDate, period.startTime);
  let dropoff = momentOf(endDate, period.endTime);
  if (!pickup || !dropoff) return period;

  if (from && pickup.isBefore(from)) pickup = from;
  if (till && !dropoff.isBefore(till)) dropoff = till;
  // A car that is free for a single day is booked until the end of that day, unless the person chooses otherwise.
  if (isOneDay && from && till && changed === 'days') dropoff = till;
  if (isOneDay && !dropoff.isAfter(pickup)) {
    const latest = till ?? endOf(limits, endDate) ?? dropoff;
    if (pickup.add(STEP_MINUTES, 'minute').isAfter(latest)) {
      if (!till) return { ...period, ...LAST_TIMES };
      pickup = latest.subtract(STEP_MINUTES, 'minute');
    }
    dropoff = pickup.add(STEP_MINUTES, 'minute');
  }
  return { ...period, startTime: timeOf(pickup), endTime: timeOf(dropoff) };
}
