import type { CountryCode } from 'App/services/records';

export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

const HOURS_AHEAD_OF_UTC: Record<CountryCode, number> = { MY: 8, ID: 7 };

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
    const offset = HOURS_AHEAD_OF_UTC[country] * HOUR;
    const today = Math.floor((this.now().getTime() + offset) / DAY);
    return new Date((today + days) * DAY + hour * HOUR - offset).toISOString();
  }
}
