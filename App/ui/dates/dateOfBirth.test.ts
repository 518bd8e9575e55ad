/*
 * Checks checkDate with typed digits and a fixed "today", so that the age limit is tested to the
 * very day whatever the clock says.
 */
import { checkDate } from './dateOfBirth';

/** Noon in Kuala Lumpur. */
const on = (date: string) => Date.parse(`${date}T12:00:00+08:00`);

test.each([
  ['an adult', '15031990', '2026-12-22', { date: '1990-03-15' }],
  ['18 today', '22122008', '2026-12-22', { date: '2008-12-22' }],
  ['18 tomorrow', '23122008', '2026-12-22', 'Sorry you are under age.'],
  ['not born yet', '01012030', '2026-12-22', 'Sorry you are under age.'],
  ['30 February', '30021990', '2026-12-22', 'Enter a valid date.'],
  ['an unfinished year', '1503199', '2026-12-22', 'Please enter a valid date.'],
])('%s', (_, digits, today, outcome) => {
  // Whatever follows the fourth digit is the year: "1503199" gives "199", which fails the length
  // check.
  const parts = { day: digits.slice(0, 2), month: digits.slice(2, 4), year: digits.slice(4) };
  expect(checkDate(parts, on(today))).toEqual(
    typeof outcome === 'string' ? { date: null, message: outcome } : outcome,
  );
});
