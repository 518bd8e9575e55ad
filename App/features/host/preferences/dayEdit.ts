import {
  AvailabilityCalendarStyles,
  type AvailabilityMarking,
} from 'App/domain/period/AvailabilityCalendarStyles';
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

export const offerDays = ({ offered }: HostDays, selection: DaySelection): string[] =>
  sorted([...offered, ...selectedDays(selection)]);

export function withdrawDays({ offered, booked }: HostDays, selection: DaySelection): string[] | 'booked' {
  const days = selectedDays(selection);
  if (days.some((day) => booked.includes(day))) return 'booked';
  return offered.filter((day) => !days.includes(day));
}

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
