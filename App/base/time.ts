import dayjs, { type Dayjs } from 'dayjs';
import 'dayjs/locale/id';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import timezone from 'dayjs/plugin/timezone';
import utc from 'dayjs/plugin/utc';

dayjs.extend(utc);
dayjs.extend(timezone);
dayjs.extend(customParseFormat);
dayjs.extend(localizedFormat);

/**
 * All date arithmetic of the app. Bookings are wall-clock times of the app's country, never of the device: a guest
 * who lands in Jakarta with a phone still on London time must read the hour at which the car is handed over.
 */
const ZONES: Record<string, string> = { MY: 'Asia/Kuala_Lumpur', ID: 'Asia/Jakarta' };
const DEFAULT_ZONE = 'Asia/Kuala_Lumpur';

let zone = DEFAULT_ZONE;

export function setZoneOf(country: string | null | undefined): void {
  zone = ZONES[country ?? ''] ?? DEFAULT_ZONE;
  dayjs.tz.setDefault(zone);
}

export type Instant = string | number | Date | Dayjs;

/** An instant, shown and counted in the app's zone. */
export const local = (instant: Instant = Date.now()): Dayjs => dayjs(instant).tz(zone);

/** A wall-clock time of the app's zone; the text must have exactly this form. */
export function parseLocal(text: string, format: string): Dayjs | null {
  const plain = dayjs.utc(text, format, true);
  if (!plain.isValid()) return null;
  return dayjs.tz(plain.format('YYYY-MM-DDTHH:mm:ss'), zone);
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
