/**
 * Days are texts "YYYY-MM-DD" and months "YYYY-MM": they compare as texts, and are counted in UTC, so that the device's
 * zone has no say in them.
 */
const DAY = 86_400_000;

/** Each has its text under "month_january" and so on. */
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

/** From the first to the last, both included. */
export function daysBetween(first: string, last: string): string[] {
  const count = Math.round((timeOf(last) - timeOf(first)) / DAY) + 1;
  return Array.from({ length: Math.max(count, 0) }, (_, index) => addDays(first, index));
}

/** The days of a month, counted from 1. */
export function separateWeekdayWeekends(month: number, year: number) {
  const months = daysBetween(textOf(Date.UTC(year, month - 1, 1)), textOf(Date.UTC(year, month, 0)));
  const isWeekend = (day: string) => new Date(timeOf(day)).getUTCDay() % 6 === 0;
  return { months, weekends: months.filter(isWeekend), weekdays: months.filter((day) => !isWeekend(day)) };
}
