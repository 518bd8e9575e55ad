import type { CountryCode, Period } from 'App/services/records';

export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

const HOURS_AHEAD_OF_UTC: Record<CountryCode, number> = { MY: 8, ID: 7 };

/** The day of an instant on the country's calendar, as a number that goes up by one a day. */
export const dayOf = (country: CountryCode, instant: string) =>
  Math.floor((Date.parse(instant) + HOURS_AHEAD_OF_UTC[country] * HOUR) / DAY);

/** An hour of such a day: `instantAt('MY', dayOf('MY', booking.requestStartAt), 9.5)`. */
export const instantAt = (country: CountryCode, day: number, hour = 0) =>
  new Date(day * DAY + (hour - HOURS_AHEAD_OF_UTC[country]) * HOUR).toISOString();

export const hoursOf = ({ requestStartAt = '', requestEndAt = '' }: Partial<Period>) =>
  Math.floor((Date.parse(requestEndAt) - Date.parse(requestStartAt)) / HOUR) || 0;

/** What is paid for: every day in which another whole hour has passed, and one at least. */
export const daysOf = (period: Partial<Period>) => Math.max(1, Math.ceil(hoursOf(period) / 24));

/** The world's time: it runs on from wherever it was set. */
export class Clock {
  private ahead = 0;

  now(): Date {
    return new Date(Date.now() + this.ahead);
  }

  set(instant: Date | string): void {
    const wanted = new Date(instant).getTime();
    if (Number.isNaN(wanted)) throw new Error(`Not a date-time: ${instant}`);
    this.ahead = wanted - Date.now();
  }

  advance(milliseconds: number): void {
    this.ahead += milliseconds;
  }

  reset(): void {
    this.ahead = 0;
  }

  /** The instant so many milliseconds from now. */
  in(milliseconds: number): string {
    return new Date(this.now().getTime() + milliseconds).toISOString();
  }

  /** An hour of the wall clock in the country, so many days from today: `at('MY', 1, 9.5)` is tomorrow, 9:30. */
  at(country: CountryCode, days: number, hour: number): string {
    return instantAt(country, dayOf(country, this.in(0)) + days, hour);
  }
}
