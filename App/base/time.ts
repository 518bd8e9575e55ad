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
 * All dates of the app are counted here. Bookings are wall-clock times of the app's country, never of the device: a guest
 * who lands in Jakarta with a phone still on London time must read the hour at which the car is handed over.
 */

/** Minutes ahead of UTC, all year: neither country has summer time. */
const KUALA_LUMPUR = 8 * 60;
const JAKARTA = 7 * 60;

let minutesAhead = KUALA_LUMPUR;

/** Sets the zone in which all times are shown and counted from now on. */
export function setZoneOf(country: string | null | undefined): void {
  minutesAhead = country === 'ID' ? JAKARTA : KUALA_LUMPUR;
}

export type Instant = string | number | Date | Dayjs;

/** An instant, shown and counted in the app's zone. */
export const local = (instant: Instant = Date.now()): Dayjs => dayjs.utc(instant).utcOffset(minutesAhead);

/** Reads a wall-clock time of the app's zone. Null unless the text has exactly this format. */
export function parseLocal(text: string, format: string): Dayjs | null {
  const shown = dayjs.utc(text, format, true);
  return shown.isValid() ? shown.utcOffset(minutesAhead, true) : null;
}

/** The day of an instant in the app's zone. A text "YYYY-MM-DD" is that day in every zone. */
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
