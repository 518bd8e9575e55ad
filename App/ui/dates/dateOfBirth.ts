import { ageOn } from 'App/base/age';
import type { TextKey } from 'App/base/translations/en';

export type Part = 'day' | 'month' | 'year';
export type Parts = Record<Part, string>;

export const ORDER: readonly Part[] = ['day', 'month', 'year'];
export const LENGTH = { day: 2, month: 2, year: 4 } as const;

const ADULT = 18;
const LARGEST = { day: 31, month: 12 } as const;

type Outcome = { date: string; message?: undefined } | { date: null; message: TextKey };

const wrong = (message: TextKey): Outcome => ({ date: null, message });

/** "5" becomes "05". */
export const padPart = (text: string) => (/^[1-9]$/.test(text) ? `0${text}` : text);

/** The date as "YYYY-MM-DD", if it is that of an adult; else the message to show. */
export function checkDate({ year, ...typed }: Parts, now = Date.now()): Outcome {
  const day = padPart(typed.day);
  const month = padPart(typed.month);
  if (day.length !== LENGTH.day || month.length !== LENGTH.month || year.length !== LENGTH.year) {
    return wrong('Please enter a valid date.');
  }
  const date = `${year}-${month}-${day}`;
  const age = ageOn(date, now);
  if (age === null) return wrong('Enter a valid date.');
  return age < ADULT ? wrong('Sorry you are under age.') : { date };
}

const WHOLE_DATES = [
  /^(?<day>\d{1,2})\D+(?<month>\d{1,2})\D+(?<year>\d{4})$/,
  /^(?<year>\d{4})-(?<month>\d{1,2})-(?<day>\d{1,2})$/,
  /^(?<day>\d{2})(?<month>\d{2})(?<year>\d{4})$/,
];

/** Reads a whole date that somebody has pasted into one box; null if the text is none. */
export function readWholeDate(text: string): Parts | null {
  const found = WHOLE_DATES.map((form) => form.exec(text.trim())?.groups).find(Boolean);
  const { day = '', month = '', year = '' } = found ?? {};
  return found ? { day: padPart(day), month: padPart(month), year } : null;
}

/** The message to show when somebody enters a box, and the number in the box before can't be right. */
export function checkPartBefore(entered: Part, parts: Parts): TextKey | null {
  const before = entered === 'month' ? 'day' : entered === 'year' ? 'month' : null;
  if (!before) return null;
  const value = Number(parts[before]);
  return value >= 1 && value <= LARGEST[before] ? null : `Enter a valid ${before}.`;
}
