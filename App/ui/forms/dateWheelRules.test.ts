/*
 * Checks that a turned date wheel gives a real day within the range.
 */
import { turned } from './dateWheelRules';

// 10 August 2008 lies past the end, so it becomes 30 June.
test.each([
  ['1990-06-15', 'day', 3, '1990-06-03'],
  ['1991-03-31', 'month', 2, '1991-02-28'],
  ['1992-02-29', 'year', 1993, '1993-02-28'],
  ['2000-02-28', 'day', 29, '2000-02-29'],
  ['2007-08-10', 'year', 2008, '2008-06-30'],
  ['1908-08-10', 'month', 1, '1908-07-01'],
] as const)('turns the wheels of %s: %s to %d', (date, part, to, next) => {
  expect(turned(date, part, to, '1908-07-01', '2008-06-30')).toBe(next);
});
