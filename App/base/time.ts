import dayjs, { type Dayjs } from 'dayjs';
import 'dayjs/locale/id';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import utc from 'dayjs/plugin/utc';
import { fixedOffset } from './fixedOffset';

dayjs.extend(utc);
dayjs.extend(fixedOffset);
dayjs.extend(customParseFormat);
dayjs.extend(localizedFormat);

/**
 * All date arithmetic of the app. Bookings are wall-clock times of the app's country, never of the device: a guest
 * who lands in Jakarta with a phone still on London time must read the hour at which the car is handed over.
 */
const KUALA_LUMPUR = 8 * 60;
const JAKARTA = 7 * 60;

let minutesAhead = KUALA_LUMPUR;

/** Neither country has summer time. */
export function setZoneOf(country: string | null | undefined): void {
  minutesAhead = country === 'ID' ? JAKARTA : KUALA_LUMPUR;
}

export type Instant = string | number | Date | Dayjs;

/** An instant, shown and counted in the app's zone. */
export const local = (instant: Instant = Date.now()): Dayjs => dayjs.utc(instant).utcOffset(minutesAhead);

/** A wall-clock time of the app's zone; the text must have exactly this form. */
export function parseLocal(text: string, format: string): Dayjs | null {
  const shown = dayjs.utc(text, format, true);
  return shown.isValid() ? shown.utcOffset(minutesAhead, true) : null;
}

/** A day "YYYY-MM-DD" is the same in every zone; of an instant, the app's zone tells the day. */
export const localDay = (value: Instant): Dayjs =>
  (typeof value === 'string' && parseLocal(value, 'YYYY-MM-DD')) || local(value);

/** Whole calendar years from a date of birth ("YYYY-MM-DD") to now; 0 or less for a date to come. */
export function ageOn(dateOfBirth: string, now: Instant = Date.now()): number | null {
  const born = dayjs.utc(dateOfBirth, 'YYYY-MM-DD', true);
  if (!born.isValid()) return null;
  const today = dayjs.utc(local(now).format('YYYY-MM-DD'));
  return today.diff(born, 'year');
}

export function setDateLanguage(locale: string): void {
  dayjs.locale(locale === 'id' ? 'id' : 'en');
}
