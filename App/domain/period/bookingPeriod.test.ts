/*
 * Checks how days and times become instants and back, and how the hours and paid days of a period
 * are counted. The expected values depend on the zone, which is shared state: one test switches it
 * to ID, and the hook after each test puts it back to MY.
 */
import { setZoneOf } from 'App/base/time';
import { getDays, hoursOf, instantsOf, momentOf, NO_PERIOD, periodBetween } from './bookingPeriod';

afterEach(() => setZoneOf('MY'));

test.each(['01:30pm', '1:30pm', '01:30 pm'])(
  'the time "%s" is half past one in the app’s country',
  (time) => {
    // MY is eight hours ahead of UTC and ID seven, so the same 13:30 is 05:30 UTC here and 06:30
    // UTC below.
    expect(momentOf('2026-03-05', time)?.toISOString()).toBe('2026-03-05T05:30:00.000Z');
    setZoneOf('ID');
    expect(momentOf('2026-03-05', time)?.toISOString()).toBe('2026-03-05T06:30:00.000Z');
  },
);

// The first row has equal ends: the end has to lie strictly after the start.
test.each([
  ['2026-03-05', '10:00am', '2026-03-05', '10:00am'],
  ['2026-03-05', '10:00am', '2026-03-04', '10:00am'],
  ['2026-03-05', '10:00am', null, null],
  ['yesterday', '10:00am', '2026-03-04', '10:00am'],
])('%s %s to %s %s is no period', (startDate, startTime, endDate, endTime) => {
  expect(instantsOf({ startDate, startTime, endDate, endTime })).toBeNull();
});

// Registered at the top level, so the clock also stands still for the tests above.
beforeAll(() => jest.useFakeTimers({ now: Date.parse('2026-03-01T00:00:00Z') }));
afterAll(() => jest.useRealTimers());

test('the instants of a link become days and times of the app’s country', () => {
  expect(periodBetween('2026-03-05T06:00:00Z', '2026-03-06T16:30:00+08:00')).toEqual({
    startDate: '2026-03-05',
    startTime: '02:00pm',
    endDate: '2026-03-06',
    endTime: '04:30pm',
  });
});

// "5" fails the pattern for dates, while "2026-99-05" passes it and is turned down by
// `Date.parse`.
test.each([
  ['no date', '5', '2026-03-06T06:00:00Z'],
  ['a missing end', '2026-03-05T06:00:00Z', undefined],
  ['an end before the start', '2026-03-05T06:00:00Z', '2026-03-04T06:00:00Z'],
  ['a day that does not exist', '2026-99-05', '2026-99-06'],
  ['a period of thousands of years', '2026-03-05T06:00:00Z', '9999-12-31T06:00:00Z'],
])('a link with %s has no period', (_, start, end) => {
  expect(periodBetween(start, end)).toEqual(NO_PERIOD);
});

// Part hours are dropped before days are counted: 24 hours 59 minutes are 24 full hours and one
// day, 25 hours are two. Half an hour has no full hour but still costs one day.
test.each([
  [30, 0, 1],
  [24 * 60 + 59, 24, 1],
  [25 * 60, 25, 2],
  [53 * 60 + 30, 53, 3],
  [-60, -1, 0],
])('a period of %i minutes has %i full hours, and costs %i days', (minutes, hours, days) => {
  const start = Date.UTC(2026, 2, 5);
  const instants = {
    requestStartAt: new Date(start).toISOString(),
    requestEndAt: new Date(start + minutes * 60_000).toISOString(),
  };
  expect([hoursOf(instants), getDays(instants)]).toEqual([hours, days]);
});
