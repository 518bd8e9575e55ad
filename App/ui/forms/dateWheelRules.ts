/** Dates are "YYYY-MM-DD" texts: a day of the calendar, the same in every time zone. */
export const daysIn = (year: number, month: number) => new Date(Date.UTC(year, month, 0)).getUTCDate();

export type DatePart = 'year' | 'month' | 'day';

export function partsOf(date: string): Record<DatePart, number> {
  const [year = 0, month = 0, day = 0] = date.split('-').map(Number);
  return { year, month, day };
}

const two = (value: number) => String(value).padStart(2, '0');

/** The date after one of its wheels has turned; where the month is shorter or the range ends, the nearest one. */
export function turned(date: string, part: DatePart, to: number, earliest: string, latest: string): string {
  const { year, month, day }: Record<DatePart, number> = { ...partsOf(date), [part]: to };
  const next = `${year}-${two(month)}-${two(Math.min(day, daysIn(year, month)))}`;
  if (next < earliest) return earliest;
  return next > latest ? latest : next;
}

export const range = (from: number, to: number): number[] =>
  Array.from({ length: to - from + 1 }, (_, index) => from + index);
