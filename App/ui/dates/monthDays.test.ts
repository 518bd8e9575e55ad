/*
 * Pins down the calendar functions where counting goes wrong most easily: weeks that reach into
 * other months, ends of years, leap days and the two ends of a permitted range. Days and months go
 * in and come out as texts, so no case depends on the device's time zone.
 */
import { addMonths, daysBetween, replaceDatePart, separateWeekdayWeekends, weeksOf } from './monthDays';

test('a month is shown in whole weeks', () => {
  const weeks = weeksOf('2024-03');
  // March 2024 begins on a Friday and its 31st is a Sunday, which needs a sixth week.
  expect(weeks).toHaveLength(6);
  expect([weeks[0]?.[0], weeks.at(-1)?.at(-1)]).toEqual(['2024-02-25', '2024-04-06']);
  // This February begins on a Sunday and has 28 days, so no neighbouring day is added.
  expect(weeksOf('2026-02').map((week) => week[0])).toEqual([
    '2026-02-01',
    '2026-02-08',
    '2026-02-15',
    '2026-02-22',
  ]);
});

test('days and months are counted over the ends of years and Februaries', () => {
  expect(addMonths('2024-12', 1)).toBe('2025-01');
  expect(addMonths('2024-01', -1)).toBe('2023-12');
  expect(daysBetween('2024-02-28', '2024-03-01')).toEqual(['2024-02-28', '2024-02-29', '2024-03-01']);
  // The last day lies one before the first: -1 + 1 gives a count of 0.
  expect(daysBetween('2024-03-02', '2024-03-01')).toEqual([]);
});

test('separateWeekdayWeekends sorts all days of a month', () => {
  const { months, weekends, weekdays } = separateWeekdayWeekends(2, 2024);
  expect([months.length, months[0], months.at(-1)]).toEqual([29, '2024-02-01', '2024-02-29']);
  expect(weekends).toEqual(['03', '04', '10', '11', '17', '18', '24', '25'].map((day) => `2024-02-${day}`));
  expect([...weekends, ...weekdays].sort()).toEqual(months);
});

test.each([
  ['1990-06-15', 'day', 3, '1990-06-03'],
  ['1991-03-31', 'month', 2, '1991-02-28'],
  ['1992-02-29', 'year', 1993, '1993-02-28'],
  ['2000-02-28', 'day', 29, '2000-02-29'],
  ['2007-08-10', 'year', 2008, '2008-06-30'],
  ['1908-08-10', 'month', 1, '1908-07-01'],
] as const)('%s with the %s %d is the valid date %s', (date, part, value, next) => {
  const range = { earliest: '1908-07-01', latest: '2008-06-30' };
  expect(replaceDatePart(date, part, value, range)).toBe(next);
});
