/**
 * Counting with days of the calendar. Days are texts "YYYY-MM-DD" and months "YYYY-MM", which compare like any texts.
 * All counting is done in UTC: in the device's own time zone, a day could become the one before.
 */
const DAY = 86_400_000;

/** Their translation keys are "month_january" and so on. */
export const MONTH_NAMES = [
  'january',
  'february',
  'march',
  'april',
  'may',
  'june',
  'july',
  'august',
  'september',
  'october',
  'november',
  'december',
];

export const monthOf = (day: string) => day.slice(0, 7);
const textOf = (time: number) => new Date(time).toISOString().slice(0, 10);
const timeOf = (day: string) => Date.parse(`${day}T00:00:00Z`);

export const addDays = (day: string, days: number) => textOf(timeOf(day) + days * DAY);

export function addMonths(month: string, months: number): string {
  const [year = 0, number = 1] = month.split('-').map(Number);
  return monthOf(textOf(Date.UTC(year, number - 1 + months, 1)));
}

/** Whole weeks from Sunday to Saturday, with the neighbouring months' days at both ends. */
export function weeksOf(month: string): string[][] {
  const first = `${month}-01`;
  const sunday = addDays(first, -new Date(timeOf(first)).getUTCDay());
  const weeks: string[][] = [];
  for (let day = sunday; monthOf(day) <= month; day = addDays(day, 7)) {
    weeks.push(Array.from({ length: 7 }, (_, weekday) => addDays(day, weekday)));
  }
  return weeks;
}

/** All days from `first` to `last`, both included. */
export function daysBetween(first: string, last: string): string[] {
  const count = Math.round((timeOf(last) - timeOf(first)) / DAY) + 1;
  return Array.from({ length: Math.max(count, 0) }, (_, index) => addDays(first, index));
}

/** The days of a month; `month` counts from 1. */
export function separateWeekdayWeekends(month: number, year: number) {
  const months = daysBetween(textOf(Date.UTC(year, month - 1, 1)), textOf(Date.UTC(year, month, 0)));
  const isWeekend = (day: string) => new Date(timeOf(day)).getUTCDay() % 6 === 0;
  return { months, weekends: months.filter(isWeekend), weekdays: months.filter((day) => !isWeekend(day)) };
}

export const daysIn = (year: number, month: number) => new Date(Date.UTC(year, month, 0)).getUTCDate();

type DateParts = Record<'year' | 'month' | 'day', number>;

export function partsOf(date: string): DateParts {
  const [year = 0, month = 0, day = 0] = date.split('-').map(Number);
  return { year, month, day };
}

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** The date with another day, month or year: the nearest one, where the month is too short or the range ends. */
export function replaceDatePart(
  date: string,
  part: keyof DateParts,
  value: number,
  range: { earliest: string; latest: string },
): string {
  const { year, month, day }: DateParts = { ...partsOf(date), [part]: value };
  const next = `${year}-${twoDigits(month)}-${twoDigits(Math.min(day, daysIn(year, month)))}`;
  if (next < range.earliest) return range.earliest;
  return next > range.latest ? range.latest : next;
}
