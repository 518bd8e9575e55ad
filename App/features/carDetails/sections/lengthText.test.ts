/*
 * Checks that hours or minutes of zero are left out.
 */
import { lengthText } from './lengthText';

test.each([
  [26 * 60 + 30, '26h 30m'],
  [48 * 60, '48h'],
  [30, '30m'],
  [0, ''],
])('%i minutes read "%s"', (minutes, text) => {
  expect(lengthText(minutes)).toBe(text);
});
