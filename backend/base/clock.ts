import type { CountryCode, Period } from 'App/services/records';

export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

const HOURS_AHEAD_OF_UTC: Record<CountryCode, number> = { MY: 8, ID: 7 };

/** The country's date at that instant, as a number of days. */
export const dayOf = (country: CountryCode, instant: string) =>
  Math.floor((Date.parse(instant) + HOURS_AHEAD_OF_UTC[country] * HOUR) / DAY);

/** The instant at which it is 9:30 there on a day: `instantAt('MY', dayOf('MY', booking.requestStartAt), 9.5)`. */
export const instantAt = (country: CountryCode, day: number, hour = 0) =>
  new Date(day * DAY + (hour - HOURS_AHEAD_OF_UTC[country]) * HOUR).toISOString();

export const hoursOf = ({ requestStartAt = '', requestEndAt = '' }: Partial<Period>) =>
  Math.floor((Date.parse(requestEndAt) - Date.parse(requestStartAt)) / HOUR) || 0;

/** A period from what a request says; null when an end is missing, no date, or before the start. */
export function periodOf(start: unknown, end: unknown): Period | null {
  const [from, to] = [start, end].map((instant) => Date.parse(String(instant)));
  if (!from || !to || to < from) return null;
  return { requestStartAt: new Date(from).toISOString(), requestEndAt: new Date(to).toISOString() };
}

/** How many days are paid for: 24 hours and some minutes are one day, 25 hours are two. */
export const daysOf = (period: Partial<Period>) => Math.max(1, Math.ceil(hoursOf(period) / 24));

/** The time of the back end. Tests set it, and it runs on from there. */
export class Clock {
  private ahead = 0;

  /** `onTurn` is called each time that somebody has turned the clock. */
  constructor(private readonly onTurn: () => void) {}

  now(): Date {
    return new Date(Date.now() + this.ahead);
  }

  set(instant: Date | string): void {
    const wanted = new Date(instant).getTime();
    if (Number.isNaN(wanted)) throw new Error(`Not a date-time: ${instant}`);
    this.advance(wanted - this.now().getTime());
  }

  advance(milliseconds: number): void {
    this.ahead += milliseconds;
    this.onTurn();
  }

  reset(): void {
    this.ahead = 0;
  }

  /** The instant so many milliseconds from now. */
  in(milliseconds: number): string {
    return new Date(this.now().getTime() + milliseconds).toISOString();
  }

  /** A time of day in the country, so many days from today: `at('MY', 1, 9.5)` is tomorrow at 9:30. */
  at(country: CountryCode, days: number, hour: number): string {
    return instantAt(country, dayOf(country, this.in(0)) + days, hour);
  }
}
