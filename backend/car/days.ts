import type { AvailabilityRange } from 'App/services/records';
import { randomUUID } from 'node:crypto';
import { DAY, dayOf, instantAt } from 'backend/base/clock';
import { refuse } from 'backend/base/refusal';
import type { Car } from './cars';

/**
 * On which days a host offers a car is kept in one place: its `availability`, a list of ranges of whole days. Guests book
 * by it, and the lists of days that the host's calendar shows are worked out from it.
 */
export const dayName = (day: number) => new Date(day * DAY).toISOString().slice(0, 10);

const dayNumber = (name: unknown): number => {
  const day = /^\d{4}-\d\d-\d\d$/.test(String(name)) ? Date.parse(String(name)) / DAY : Number.NaN;
  if (Number.isNaN(day)) throw refuse(422, 'Something is missing', { errors: ['availability'] });
  return day;
};

/** The days from the first to the last, as numbers: `daysBetween(3, 5)` is 3, 4, 5. */
export const daysBetween = (first: number, last: number) =>
  Array.from({ length: Math.max(0, last - first + 1) }, (_, index) => first + index);

export const offeredDays = ({ country, availability }: Pick<Car, 'country' | 'availability'>): number[] => [
  ...new Set(
    availability.flatMap(({ startDate, endDate }) =>
      daysBetween(dayOf(country, startDate), dayOf(country, endDate)),
    ),
  ),
];

/** Days that follow one another become one range. */
export function rangesOf({ country }: Pick<Car, 'country'>, days: readonly number[]): AvailabilityRange[] {
  const sorted = [...new Set(days)].sort((a, b) => a - b);
  const firsts = sorted.filter((day, index) => sorted[index - 1] !== day - 1);
  const lasts = sorted.filter((day, index) => sorted[index + 1] !== day + 1);
  return firsts.map((first, index) => ({
    id: randomUUID(),
    startDate: instantAt(country, first),
    endDate: instantAt(country, lasts[index] ?? first, 23.5),
  }));
}

/** The days that a host has marked, from texts such as "2026-12-24". */
export const markedDays = (names: unknown): number[] => (Array.isArray(names) ? names.map(dayNumber) : []);
