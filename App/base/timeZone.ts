import { sharedValue } from './sharedValue';

/**
 * What `./time` counts and writes with. It has a file of its own because each start sets it, while the first page shows no
 * date and need not wait for the date package.
 */

/** Minutes ahead of UTC, all year: neither country has summer time. */
const KUALA_LUMPUR = 8 * 60;
const JAKARTA = 7 * 60;

let ahead = KUALA_LUMPUR;

/** Sets the zone in which all times are shown and counted from now on. */
export function setZoneOf(country: string | null | undefined): void {
  ahead = country === 'ID' ? JAKARTA : KUALA_LUMPUR;
}

export const minutesAhead = () => ahead;

/** The locale in which dates are written. */
export const dateLanguage = sharedValue('en');
