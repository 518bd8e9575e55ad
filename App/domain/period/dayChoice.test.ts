import { calendarOf, NO_DAYS, tapDay } from './dayChoice';

const march = (day: number) => `2026-03-${String(day).padStart(2, '0')}`;
const chooseDays = (...taps: number[]) => taps.map(march).reduce(tapDay, NO_DAYS);
const car = { today: march(4), isTodayOver: false, availableDates: [5, 6, 8].map(march) };

/** The days of March that can be tapped. */
function openDays(choice: ReturnType<typeof chooseDays>, calendar: Parameters<typeof calendarOf>[1]) {
  const { minDate, maxDate = march(31), markedDates, ...rest } = calendarOf(choice, calendar);
  if ('disabledByDefault' in rest && rest.disabledByDefault) return [];
  return Array.from({ length: 31 }, (_, index) => index + 1).filter(
    (day) => march(day) >= minDate && march(day) <= maxDate && !markedDates[march(day)]?.disabled,
  );
}

test.each([
  ['one day', [10, 10], [10, 10]],
  ['a range', [10, 12], [10, 12]],
  ['a range that further taps leave alone', [10, 12, 11, 14], [10, 12]],
  ['nothing, when the second day is before the first', [10, 8], []],
])('taps on the calendar choose %s', (_, taps, [start, end]) => {
  expect(chooseDays(...taps)).toEqual({
    startDate: start ? march(start) : null,
    endDate: end ? march(end) : null,
  });
});

test('only free days of a car can be tapped, but a range may include others', () => {
  expect(openDays(NO_DAYS, car)).toEqual([5, 6, 8]);
  expect(openDays(chooseDays(5), car)).toEqual([5, 6, 8]);
  expect(calendarOf(chooseDays(5, 8), car).markedDates[march(7)]?.disabled).toBeUndefined();
  expect(openDays(chooseDays(5), { ...car, maxDate: march(6) })).toEqual([5, 6]);
  expect(openDays(NO_DAYS, { ...car, availableDates: [] })).toEqual([]);
});

test('in a search over all cars the past is closed, and today when it is too late', () => {
  const all = { today: march(4), isTodayOver: false };
  expect(openDays(NO_DAYS, all)[0]).toBe(4);
  expect(openDays(NO_DAYS, { ...all, isTodayOver: true })[0]).toBe(5);
});
