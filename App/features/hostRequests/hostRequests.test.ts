/*
 * Pins down how a requested period is worded, which reason results from the host's choice and
 * typing, and which list of reasons a country gets.
 */
import { chosenReason } from 'App/features/rentals/reasonTables';
import { rejectReasons } from './rejectReasons';
import { requestPeriod } from './requestPeriod';

// The times are given in UTC and expected eight hours later: 10:00 becomes 06:00 pm and 01:30
// becomes 09:30 am, both on the same day.
test('a request names its days once, in the country’s time', () => {
  expect(requestPeriod('2022-03-12T10:00:00Z', '2022-03-14T01:30:00Z')).toBe(
    '12 - 14 Mar 2022, 06:00 pm - 09:30 am',
  );
});

/**
 * A key that the list lacks yields null, the same as no choice, so a misspelt key shows up as a
 * missing choice.
 */
const rowOf = (country: string, key: string) => rejectReasons(country).find((row) => row.key === key) ?? null;

// Typed words count only with "others"; the "changed_mind" row ignores them. Blanks alone count as
// no text.
test.each([
  ['nothing', null, 'typed', { missing: 'choice' }],
  ['a reason', rowOf('MY', 'changed_mind'), 'typed', { reason: expect.stringContaining('my car’s') }],
  ['another country’s', rowOf('ID', 'delivery_unavailable'), '', { reason: 'Korvi delivery unavailable' }],
  ['"others" alone', rowOf('MY', 'others'), '', { missing: 'text' }],
  ['"others" with blanks', rowOf('MY', 'others'), ' \n', { missing: 'text' }],
  ['"others" with words', rowOf('ID', 'others'), 'Flat tyre', { reason: 'Flat tyre' }],
])('with %s chosen, the guest is told a reason or the host what is missing', (_, row, typed, outcome) => {
  expect(chosenReason(row, typed)).toEqual(outcome);
});

// USUAL has seven rows, the length expected for MY and SG; ID must come from a table of its own.
test('each country has its own list, ending with the host’s own words', () => {
  expect(['MY', 'ID', 'SG'].map((country) => rejectReasons(country).length)).toEqual([7, 27, 7]);
  expect(rejectReasons('ID').at(-1)?.key).toBe('others');
});
