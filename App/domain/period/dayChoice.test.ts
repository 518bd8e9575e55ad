import { calendarOf, NO_DAYS, tapped } from './dayChoice';

const march = (day: number) => `2026-03-${String(day).padStart(2, '0')}`;
const after = (...taps: number[]) => taps.map(march).reduce(tapped, NO_DAYS);
const car = { today: march(4), isTodayOver: false, availableDates: [5, 6, 8].map(march) };

/** The days of March that can be pressed. */
function open(choice: ReturnType<typeof after>, calendar: Parameters<typeof calendarOf>[1]) {
  const { minDate, maxDate = march(31), markedDates, ...rest } = calendarOf(choice, calendar);
  if ('disabledByDefault' in rest && rest.disabledByDefault) return [];
  return Array.from({ length: 31 }, (_, index) => index + 1).filter(
    (day) => march(day) >= minDate && march(day) <= maxDate && !markedDates[march(day)]?.disabled,
  );
}

test.each([
  ['one day', [10, 10], [10, 10]],
  ['a range', [10, 12], [10, 12]],
  ['a complete choice, which further taps leave alone', [10, 12, 11, 14], [10, 12]],
  ['an earlier day, which begins anew', [10, 8], []],
])('%s', (_, taps, [start, end]) => {
  expect(after(...taps)).toEqual({
    startDate: start ? march(start) : null,
    endDate: end ? march(end) : null,
  });
});

test('of one car only free days begin a period, which may reach over others', () => {
  expect(open(NO_DAYS, car)).toEqual([5, 6, 8]);
  expect(open(after(5), car)).toEqual([5, 6, 8]);
  expect(calendarOf(after(5, 8), car).markedDates[march(7)]?.disabled).toBeUndefined();
  expect(open(after(5), { ...car, maxDate: march(6) })).toEqual([5, 6]);
  expect(open(NO_DAYS, { ...car, availableDates: [] })).toEqual([]);
});

test('for all cars the past is closed, and today once it is too late', () => {
  const all = { today: march(4), isTodayOver: false };
  expect(open(NO_DAYS, all)[0]).toBe(4);
  expect(open(NO_DAYS, { ...all, isTodayOver: true })[0]).toBe(5);
});
