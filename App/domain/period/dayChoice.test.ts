/*
 * Checks the tapping of days and the calendar that results from it. Taps are folded into a choice,
 * `calendarOf` turns the choice into limits and marks, and `openDays` reads those to list the days
 * that can still be tapped. The shared car is free on 5, 6 and 8 March, which leaves the 7th as a
 * gap.
 */
import { calendarOf, NO_DAYS, tapDay } from './dayChoice';

const march = (day: number) => `2026-03-${String(day).padStart(2, '0')}`;
/**
 * Replays the taps in order from an empty choice. For 10 and 8, the first tap sets the start and
 * the second one empties the choice again.
 */
const chooseDays = (...taps: number[]) => taps.map(march).reduce(tapDay, NO_DAYS);
const car = { today: march(4), isTodayOver: false, availableDates: [5, 6, 8].map(march) };

/** The days of March that can be tapped. */
function openDays(choice: ReturnType<typeof chooseDays>, calendar: Parameters<typeof calendarOf>[1]) {
  const { minDate, maxDate = march(31), markedDates, ...rest } = calendarOf(choice, calendar);
  // A car without free days gets no last day and no disabled marks, so without this line the 4th
  // to the 31st would count as open.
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
  // The marks of the range are spread after the disabled ones, so the 7th loses its disabled mark
  // inside a range from 5 to 8.
  expect(calendarOf(chooseDays(5, 8), car).markedDates[march(7)]?.disabled).toBeUndefined();
  // The 6th is before the last free day and cuts the calendar short. The 10th, in the next line,
  // is after it, so the 8th stays the last day.
  expect(openDays(chooseDays(5), { ...car, maxDate: march(6) })).toEqual([5, 6]);
  expect(openDays(chooseDays(5), { ...car, maxDate: march(10) })).toEqual([5, 6, 8]);
  expect(openDays(NO_DAYS, { ...car, availableDates: [] })).toEqual([]);
});

// `noPickupDates` counts only while there is no start. Once the 5th is chosen, the next tap is a
// return, and the 6th opens again.
test('a day on which the car can’t be picked up can still be the last one', () => {
  const taken = { ...car, noPickupDates: [march(6)] };
  expect(openDays(NO_DAYS, taken)).toEqual([5, 8]);
  expect(openDays(chooseDays(5), taken)).toEqual([5, 6, 8]);
});

test.each([
  ['a search over all cars', undefined],
  ['the calendar of one car', [4, 5, 6].map(march)],
])('in %s the past is closed, and today when it is too late', (_, availableDates) => {
  const calendar = { today: march(4), isTodayOver: false, availableDates };
  expect(openDays(NO_DAYS, calendar)[0]).toBe(4);
  expect(openDays(NO_DAYS, { ...calendar, isTodayOver: true })[0]).toBe(5);
});
