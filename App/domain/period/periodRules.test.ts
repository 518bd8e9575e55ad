import { parseLocal, setZoneOf } from 'App/base/time';
import { earliestPickup, isTodayOver, type Limits, settled, stepOf, timeOfStep } from './periodRules';

const at = (text: string) => {
  const moment = parseLocal(text, 'YYYY-MM-DD h:mma');
  if (!moment) throw new Error(text);
  return moment;
};
const DAY = { start: '6:00am', end: '11:30pm' };
const all = (now = '2026-03-05 10:07am'): Limits => ({ now: at(now), bufferMinutes: 180, day: DAY });
const car = (from: string, till?: string): Limits => ({
  ...all(),
  car: { from: at(from), till: till ? at(till) : null },
});

/** "5 12:00pm - 7 1:00pm": days of March. */
const period = (text: string) => {
  const [, start, startTime = '', end, endTime = ''] = /^(\d+) (\S+) - (\d+) (\S+)$/.exec(text) ?? [];
  const day = (number = '') => `2026-03-${number.padStart(2, '0')}`;
  return { startDate: day(start), startTime, endDate: day(end), endTime };
};
const times = (text: string, limits: Limits, moved: Parameters<typeof settled>[2]) => {
  const { startTime, endTime } = settled(period(text), limits, moved);
  return `${startTime} ${endTime}`;
};

describe.each(['MY', 'ID'])('in %s', (country) => {
  beforeAll(() => setZoneOf(country));
  afterAll(() => setZoneOf('MY'));

  test.each([
    ['today alone', '5 12:00pm - 5 12:00pm', '01:30pm 02:00pm'],
    ['another day alone', '7 12:00pm - 7 12:00pm', '12:00pm 12:30pm'],
    ['from today on', '5 12:00pm - 6 9:00am', '01:30pm 09:00am'],
    ['a late return on one day', '7 3:00pm - 7 5:00pm', '03:00pm 05:00pm'],
    ['a return before the pick-up', '7 3:00pm - 7 2:00pm', '03:00pm 03:30pm'],
    ['the last half hour', '7 11:30pm - 7 11:30pm', '11:00pm 11:30pm'],
  ])('all cars, %s', (_, chosen, expected) => {
    expect(times(chosen, all(), 'days')).toBe(expected);
  });

  test.each([
    [
      'its first and last day',
      car('2026-03-07 2:00pm', '2026-03-09 6:00pm'),
      '7 10:00am - 9 7:00pm',
      '02:00pm 06:00pm',
    ],
    ['its first day alone', car('2026-03-07 9:00am'), '7 12:00pm - 7 12:00pm', '12:00pm 12:30pm'],
    [
      'its only day',
      car('2026-03-07 9:00am', '2026-03-07 6:00pm'),
      '7 12:00pm - 7 3:00pm',
      '12:00pm 06:00pm',
    ],
    [
      'days within its window',
      car('2026-03-01 9:00am', '2026-03-20 6:00pm'),
      '7 7:00am - 9 9:00pm',
      '07:00am 09:00pm',
    ],
    ['a window that is not known', { ...all(), car: null }, '5 7:00am - 5 9:00am', '07:00am 09:00am'],
  ])('one car, %s', (_, limits, chosen, expected) => {
    expect(times(chosen, limits, 'days')).toBe(expected);
  });
});

test.each([
  ['a pick-up too early today', all(), '5 11:00am - 5 5:00pm', 'pickup', '01:30pm 05:00pm'],
  ['a pick-up behind the return', all(), '7 6:00pm - 7 5:00pm', 'pickup', '06:00pm 06:30pm'],
  ['a pick-up at the end of the day', all(), '7 11:30pm - 7 5:00pm', 'pickup', '11:00pm 11:30pm'],
  ['a return before the pick-up', all(), '7 3:00pm - 7 1:00pm', 'dropoff', '03:00pm 03:30pm'],
  [
    'a return before the car is there',
    car('2026-03-07 2:00pm'),
    '7 2:00pm - 7 1:00pm',
    'dropoff',
    '02:00pm 02:30pm',
  ],
  [
    'a pick-up when the car has to be back',
    car('2026-03-01 9:00am', '2026-03-07 6:00pm'),
    '7 6:00pm - 7 6:00pm',
    'pickup',
    '05:30pm 06:00pm',
  ],
  [
    'an earlier return on the only day',
    car('2026-03-07 9:00am', '2026-03-07 6:00pm'),
    '7 12:00pm - 7 3:00pm',
    'dropoff',
    '12:00pm 03:00pm',
  ],
] as const)('the slider is let go at %s', (_, limits, chosen, moved, expected) => {
  expect(times(chosen, limits, moved)).toBe(expected);
});

test.each([
  ['2026-03-05 10:00am', '01:30pm', false],
  ['2026-03-05 10:07am', '01:30pm', false],
  ['2026-03-05 7:59pm', '11:00pm', false],
  ['2026-03-05 8:31pm', '12:00am', true],
])('at %s the earliest pick-up is %s', (now, earliest, isOver) => {
  expect(earliestPickup(all(now)).format('hh:mma')).toBe(earliest);
  expect(isTodayOver(all(now))).toBe(isOver);
});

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
