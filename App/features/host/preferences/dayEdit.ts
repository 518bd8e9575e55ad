import {
  AvailabilityCalendarStyles,
  type AvailabilityMarking,
} from 'App/domain/period/AvailabilityCalendarStyles';
import type { HostListing } from 'App/services/records';
import { daysBetween } from 'App/ui/dates/monthDays';

/** Days are texts "YYYY-MM-DD". */
export interface HostDays {
  /** When the car can be booked. */
  offered: readonly string[];
  /** When a guest has it. */
  booked: readonly string[];
}

/** Two taps choose one day or several. With `from` alone, the second tap is still to come. */
export interface DaySelection {
  from?: string;
  to?: string;
}

/** "booked": the day can't be changed, as a guest has the car. */
export function tapDay(
  { from, to }: DaySelection,
  day: string,
  { booked }: HostDays,
): DaySelection | 'booked' {
  if (from && to) return {};
  if (!from) return booked.includes(day) ? 'booked' : { from: day };
  return day < from ? {} : { from, to: day };
}

export const selectedDays = ({ from, to }: DaySelection): string[] =>
  from && to ? daysBetween(from, to) : [];

const sorted = (days: Iterable<string>) => [...new Set(days)].sort();

/** What the host has changed and not saved yet: for each of these days, whether the car can be booked. */
export type DayChanges = Readonly<Record<string, boolean>>;

/** "booked": a guest has the car on one of the days that were to be taken away. */
export function changeDays(
  changes: DayChanges,
  selection: DaySelection,
  isOffered: boolean,
  booked: readonly string[],
): DayChanges | 'booked' {
  const days = selectedDays(selection);
  if (!isOffered && days.some((day) => booked.includes(day))) return 'booked';
  return { ...changes, ...Object.fromEntries(days.map((day) => [day, isOffered])) };
}

export const daysOf = (
  { availableDates, bookedDates }: Pick<HostListing, 'availableDates' | 'bookedDates'>,
  changes: DayChanges,
): HostDays => ({
  offered: sorted([...availableDates, ...Object.keys(changes)]).filter((day) => changes[day] ?? true),
  booked: bookedDates,
});

/** All days that the back end is to keep. */
export const daysToSave = ({ offered, booked }: HostDays): string[] => sorted([...offered, ...booked]);

type Place = 'single' | 'start' | 'range' | 'end';

function placeOf(day: string, { from, to }: DaySelection): Place {
  if (from === to) return 'single';
  if (day === from) return 'start';
  return day === to ? 'end' : 'range';
}

export function marksOf(days: HostDays, selection: DaySelection = {}): Record<string, AvailabilityMarking> {
  const styles = AvailabilityCalendarStyles;
  const booked = new Set(days.booked);
  const offered = new Set(days.offered);
  const marks: Record<string, AvailabilityMarking> = {};
  for (const day of offered) marks[day] = styles.availableStyle;
  for (const day of booked) marks[day] = styles.bookedStyle;
  const { from, to } = selection;
  if (from && !to) marks[from] = offered.has(from) ? styles.singleTapAvailable : styles.singleTap;
  for (const day of selectedDays(selection)) {
    const place = placeOf(day, selection);
    if (booked.has(day) && place !== 'single') marks[day] = styles[`${place}BookedStyle`];
    else marks[day] = offered.has(day) ? styles[`${place}AvailableStyle`] : styles[`${place}Style`];
  }
  return marks;
}
