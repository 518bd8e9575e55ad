import dayjs, { type Dayjs } from 'dayjs';
import 'dayjs/locale/id';
import 'dayjs/locale/ms';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import utc from 'dayjs/plugin/utc';
import { fixedOffset } from './fixedOffset';
import { dateLanguage, minutesAhead } from './timeZone';

dayjs.extend(utc);
dayjs.extend(fixedOffset);
dayjs.extend(customParseFormat);
dayjs.extend(localizedFormat);

/**
 * All dates of the app are counted here. Bookings are wall-clock times of the app's country, never of the device: a guest
 * who lands in Jakarta with a phone still on London time must read the hour at which the car is handed over.
 */
export { setZoneOf } from './timeZone';

const writeIn = (locale: string) => dayjs.locale(['id', 'ms'].includes(locale) ? locale : 'en');
writeIn(dateLanguage.get());
dateLanguage.subscribe(writeIn);

export type Instant = string | number | Date | Dayjs;

/** An instant, shown and counted in the app's zone. */
export const local = (instant: Instant = Date.now()): Dayjs => dayjs.utc(instant).utcOffset(minutesAhead());

/** Reads a wall-clock time of the app's zone. Null unless the text has exactly this format. */
export function parseLocal(text: string, format: string): Dayjs | null {
  const shown = dayjs.utc(text, format, true);
  return shown.isValid() ? shown.utcOffset(minutesAhead(), true) : null;
}

/** The day of an instant in the app's zone. A text "YYYY-MM-DD" is that day in every zone. */
export const localDay = (value: Instant): Dayjs =>
  (typeof value === 'string' && parseLocal(value, 'YYYY-MM-DD')) || local(value);

/** Such as "05 Jan 2027". */
export const dayText = (instant: Instant | undefined): string =>
  instant ? local(instant).format('DD MMM YYYY') : '';
