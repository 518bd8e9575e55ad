/*
 * Checks which texts in the field give a new code and which give null.
 */
import { readCode } from './readCode';

test.each([
  ['12 34', '', '1234'],
  ['12 ', '12', null],
  ['1234 ', '1234', null],
  ['12345', '1234', null],
  ['124', '1234', '124'],
])('"%s" in a field with "%s" makes the code %s', (text, code, expected) => {
  expect(readCode(text, code)).toBe(expected);
});
