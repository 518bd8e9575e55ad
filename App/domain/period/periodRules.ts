import type { Dayjs } from 'dayjs';
import { type BookingPeriod, momentOf } from './bookingPeriod';

export type Slider = 'pickup' | 'dropoff';

/** Both days are chosen. */
export type ChosenPeriod = { [Field in keyof BookingPeriod]: string };

/** What one car allows for a period that begins on the chosen day; without `till` it has no end. */
export interface CarWindow {
  from: Dayjs;
  till: Dayjs | null;
}

export interface Limits {
  now: Dayjs;
  /** Between now and the earliest pick-up of a search over all cars. */
  bufferMinutes: number;
  /** The hours of a day in which cars change hands, such as "6:00am" and "11:30pm". */
  day: { start: string; end: string };
  /** One car's period knows the car's own window instead of the buffer; null while it is not known. */
  car?: CarWindow | null;
}

export const STEP_MINUTES = 30;
const STEPS_AN_HOUR = 60 / STEP_MINUTES;
const LAST_PAIR = { startTime: '11:00pm', endTime: '11:30pm' };

export const timeOf = (moment: Dayjs) => moment.locale('en').format('hh:mma');

/** Half hours since midnight; minutes between them count as the full hour. */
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

/** The next half hour, and the time that hosts need to answer. */
export const earliestPickup = ({ now, bufferMinutes }: Pick<Limits, 'now' | 'bufferMinutes'>): Dayjs =>
  now.startOf('minute').add(STEP_MINUTES - (now.minute() % STEP_MINUTES) + bufferMinutes, 'minute');

const dayOf = (moment: Dayjs) => moment.format('YYYY-MM-DD');
const endOf = (limits: Limits, day: string) => momentOf(day, limits.day.end);

/** In the evening no pick-up of that day is left. */
export function isTodayOver(limits: Limits): boolean {
  const earliest = earliestPickup(limits);
  const end = endOf(limits, dayOf(limits.now));
  return end !== null && earliest.isAfter(end);
}

/** The earliest moment at which the car can be had on its first day, and the latest at which it is back on its last. */
function boundsOf(period: ChosenPeriod, limits: Limits) {
  const { now, car } = limits;
  if (car !== undefined) {
    const from = car && dayOf(car.from) === period.startDate ? car.from : null;
    const till = car?.till && dayOf(car.till) === period.endDate ? car.till : null;
    return { from, till };
  }
  if (period.startDate !== dayOf(now)) return { from: null, till: null };
  const earliest = earliestPickup(limits);
  const start = momentOf(period.startDate, limits.day.start);
  return { from: start && earliest.isBefore(start) ? start : earliest, till: null };
}

/**
 * The times that the days allow. `moved` is what the person has just changed: the other time gives way to it, and after
 * new days both do.
 */
export function settled(period: ChosenPeriod, limits: Limits, moved: Slider | 'days'): ChosenPeriod {
  const { startDate, endDate } = period;
  const isOneDay = startDate === endDate;
  const { from, till } = boundsOf(period, limits);
  let pickup = momentOf(startDate, period.startTime);
  let dropoff = momentOf(endDate, period.endTime);
  if (!pickup || !dropoff) return period;

  if (from && pickup.isBefore(from)) pickup = from;
  if (till && !dropoff.isBefore(till)) dropoff = till;
  // Whoever has the car for its only day has it to the end.
  if (isOneDay && from && till && moved === 'days') dropoff = till;
  if (isOneDay && !dropoff.isAfter(pickup)) {
    const latest = till ?? endOf(limits, endDate) ?? dropoff;
    if (pickup.add(STEP_MINUTES, 'minute').isAfter(latest)) {
      if (!till) return { ...period, ...LAST_PAIR };
      pickup = latest.subtract(STEP_MINUTES, 'minute');
    }
    dropoff = pickup.add(STEP_MINUTES, 'minute');
  }
  return { ...period, startTime: timeOf(pickup), endTime: timeOf(dropoff) };
}
