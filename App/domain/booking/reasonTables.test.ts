/*
 * Checks the way of a reason in both directions: from the chosen row and typed words to the text
 * that is sent, and from a stored text back to what a reader sees.
 */
import { chosenReason, reasonsFor, sayReason } from './reasonTables';

/**
 * A key that is not in the list becomes null, which `chosenReason` treats as nothing chosen.
 */
const rowOf = (country: string, key: string) =>
  reasonsFor('reject', country).find((row) => row.key === key) ?? null;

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

test('each country has its own reasons, and the last one asks for the host’s own words', () => {
  // "SG" has no table of its own and gets the same seven rows as "MY".
  expect(['MY', 'ID', 'SG'].map((country) => reasonsFor('reject', country).length)).toEqual([7, 27, 7]);
  expect(reasonsFor('reject', 'ID').at(-1)?.key).toBe('others');
});

test('a reason from a list is read in one’s own language, and a typed one as it was written', () => {
  // The brackets show that a text went through translation. "Others\n\nagain" comes out without
  // them, since a text must equal a listed reason entirely to be recognised.
  const t = (key: string) => `<${key}>`;
  expect(sayReason('Car damage', t)).toBe('<car_damage>');
  expect(sayReason('Others\n\nagain', t)).toBe('Others again');
  expect(sayReason(null, t)).toBe('');
});
