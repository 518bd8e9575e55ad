/*
 * Checks the rules that move pick-up and return times until they fit each other, the opening
 * hours, the lead time before a pick-up and the window of one car. The helpers turn short texts
 * into periods and limits, and the tables name the times expected from `adjustTimes`. The current
 * time comes in through the limits, by default 10:07am on 5 March. The last tables cover the
 * earliest pick-up, the days before it and the steps of the slider.
 */
import { parseLocal, setZoneOf } from 'App/base/time';
import {
  adjustTimes,
  daysBeforePickup,
  earliestPickup,
  isTodayOver,
  type Limits,
  stepOf,
  timeOfStep,
} from './periodRules';

/**
 * Throws on a text that can't be read, so a typo in a table fails the test instead of turning into
 * a missing limit.
 */
const at = (text: string) => {
  const moment = parseLocal(text, 'YYYY-MM-DD h:mma');
  if (!moment) throw new Error(text);
  return moment;
};
const DAY = { start: '6:00am', end: '11:30pm' };
/**
 * From 10:07am, 180 minutes lead to 1:07pm, and the next half hour is 01:30pm. That is the
 * earliest pick-up today in the rows that search over all cars.
 */
const allCars = (now = '2026-03-05 10:07am'): Limits => ({ now: at(now), bufferMinutes: 180, day: DAY });
/**
 * Without `till` the car has no time by which it must be back.
 */
const oneCar = (from: string, till?: string): Limits => ({
  ...allCars(),
  car: { from: at(from), till: till ? at(till) : null },
});

/** Reads "5 12:00pm - 7 1:00pm" as days of March. */
const parsePeriod = (text: string) => {
  const [, start, startTime = '', end, endTime = ''] = /^(\d+) (\S+) - (\d+) (\S+)$/.exec(text) ?? [];
  const day = (number = '') => `2026-03-${number.padStart(2, '0')}`;
  return { startDate: day(start), startTime, endDate: day(end), endTime };
};
/**
 * `changed` names what the person touched: the days, the pick-up or the return. It matters, as the
 * same period can end up with different times. Only the times are compared.
 */
const adjust = (text: string, limits: Limits, changed: Parameters<typeof adjustTimes>[2]) => {
  const { startTime, endTime } = adjustTimes(parsePeriod(text), limits, changed);
  return `${startTime} ${endTime}`;
};

describe.each(['MY', 'ID'])('in %s', (country) => {
  // The zone is shared by the whole file, so it goes back to MY after each country, before the
  // tables below run.
  beforeAll(() => setZoneOf(country));
  afterAll(() => setZoneOf('MY'));

  // On a single day the return has to be at least half an hour after the pick-up. Normally the
  // return moves, as from 12:00pm to 12:30pm. At 11:30pm it can't go any later, so the pick-up
  // moves back to 11:00pm.
  test.each([
    ['today alone', '5 12:00pm - 5 12:00pm', '01:30pm 02:00pm'],
    ['one later day', '7 12:00pm - 7 12:00pm', '12:00pm 12:30pm'],
    ['from today on', '5 12:00pm - 6 9:00am', '01:30pm 09:00am'],
    ['one day with a late return', '7 3:00pm - 7 5:00pm', '03:00pm 05:00pm'],
    ['one day with the return before the pick-up', '7 3:00pm - 7 2:00pm', '03:00pm 03:30pm'],
    ['the last half hour of a day', '7 11:30pm - 7 11:30pm', '11:00pm 11:30pm'],
  ])('a search over all cars adjusts the times of %s', (_, chosen, expected) => {
    expect(adjust(chosen, allCars(), 'days')).toBe(expected);
  });

  // On the only day of a car, choosing days moves the return to the end of the window, here from
  // 3:00pm to 06:00pm. While the window is still null, the 180 minutes don't count, and 10:07am is
  // just rounded up to 10:30am.
  test.each([
    [
      'its first and last day',
      oneCar('2026-03-07 2:00pm', '2026-03-09 6:00pm'),
      '7 10:00am - 9 7:00pm',
      '02:00pm 06:00pm',
    ],
    ['its first day alone', oneCar('2026-03-07 9:00am'), '7 12:00pm - 7 12:00pm', '12:00pm 12:30pm'],
    [
      'its only day',
      oneCar('2026-03-07 9:00am', '2026-03-07 6:00pm'),
      '7 12:00pm - 7 3:00pm',
      '12:00pm 06:00pm',
    ],
    [
      'days within its window',
      oneCar('2026-03-01 9:00am', '2026-03-20 6:00pm'),
      '7 7:00am - 9 9:00pm',
      '07:00am 09:00pm',
    ],
    [
      'days before the window has loaded',
      { ...allCars(), car: null },
      '5 7:00am - 5 9:00am',
      '10:30am 11:00am',
    ],
  ])('the booking of one car adjusts the times of %s', (_, limits, chosen, expected) => {
    expect(adjust(chosen, limits, 'days')).toBe(expected);
  });
});

// The return moves behind the pick-up, whichever of the two was touched: 6:00pm pushes a return at
// 5:00pm to 06:30pm. The pick-up gives way when the return is at its limit, so with a car due back
// at 6:00pm it becomes 05:30pm. Unlike after a change of days, a return at 3:00pm on the only day
// stays.
test.each([
  ['a pick-up too early today', allCars(), '5 11:00am - 5 5:00pm', 'pickup', '01:30pm 05:00pm'],
  ['a pick-up behind the return', allCars(), '7 6:00pm - 7 5:00pm', 'pickup', '06:00pm 06:30pm'],
  ['a pick-up at the end of the day', allCars(), '7 11:30pm - 7 5:00pm', 'pickup', '11:00pm 11:30pm'],
  ['a return before the pick-up', allCars(), '7 3:00pm - 7 1:00pm', 'dropoff', '03:00pm 03:30pm'],
  [
    'a return before the car is there',
    oneCar('2026-03-07 2:00pm'),
    '7 2:00pm - 7 1:00pm',
    'dropoff',
    '02:00pm 02:30pm',
  ],
  [
    'a pick-up when the car has to be back',
    oneCar('2026-03-01 9:00am', '2026-03-07 6:00pm'),
    '7 6:00pm - 7 6:00pm',
    'pickup',
    '05:30pm 06:00pm',
  ],
  [
    'an earlier return on the only day',
    oneCar('2026-03-07 9:00am', '2026-03-07 6:00pm'),
    '7 12:00pm - 7 3:00pm',
    'dropoff',
    '12:00pm 03:00pm',
  ],
] as const)('the times fit together after %s', (_, limits, chosen, changed, expected) => {
  expect(adjust(chosen, limits, changed)).toBe(expected);
});

// At 7:59pm the earliest pick-up is 11:00pm, which leaves half an hour for a return. One minute
// later it is 11:30pm, the end of the day, so today is over. From 8:31pm it falls on midnight of
// the next day, which the format shows without its day.
test.each([
  ['2026-03-05 10:00am', '01:30pm', false],
  ['2026-03-05 10:07am', '01:30pm', false],
  ['2026-03-05 7:59pm', '11:00pm', false],
  ['2026-03-05 8:00pm', '11:30pm', true],
  ['2026-03-05 8:31pm', '12:00am', true],
])('at %s the earliest pick-up is %s', (now, earliest, isOver) => {
  expect(earliestPickup(allCars(now)).format('hh:mma')).toBe(earliest);
  expect(isTodayOver(allCars(now))).toBe(isOver);
});

// A day is listed when the car gets free too late for a pick-up on it. Free from 9:00pm, the 5th
// still works. Free from 11:45pm on the 6th, after the last hour at 11:30pm, both days are out.
test.each([
  ['later that day', '2026-03-05 9:00pm', []],
  ['after midnight', '2026-03-06 12:30am', ['2026-03-05']],
  ['after the last hour of the next day', '2026-03-06 11:45pm', ['2026-03-05', '2026-03-06']],
])('a car that is free again %s can’t be picked up before', (_, from, days) => {
  expect(daysBeforePickup('2026-03-05', oneCar(from))).toEqual(days);
});

// Steps count half hours from midnight, so 6:00am is 12 and 11:30pm is 47. A time between two
// steps goes down to the earlier one: 10:15am is step 20 and comes back as 10:00am.
test.each([
  ['6:00am', 12, '06:00am'],
  ['12:00 pm', 24, '12:00pm'],
  ['12:30am', 1, '12:30am'],
  ['11:30pm', 47, '11:30pm'],
  ['10:15am', 20, '10:00am'],
])('%s is step %i', (time, step, written) => {
  expect(stepOf(time)).toBe(step);
  expect(timeOfStep(step)).toBe(written);
});
