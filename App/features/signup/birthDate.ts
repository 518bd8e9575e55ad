import { type Instant, local } from 'App/base/time';

const MIN_AGE = 18;
const MAX_AGE = 110;

/** The birth dates to choose from: who turns 18 in the course of this year may sign up. */
export function birthDates(now?: Instant) {
  const year = local(now).year();
  return { earliest: `${year - MAX_AGE}-01-01`, latest: `${year - MIN_AGE}-12-31` };
}
