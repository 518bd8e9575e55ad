/*
 * Checks how days and times are read in the zone of the chosen country, and which pairs make no
 * period.
 */
import { setZoneOf } from 'App/base/time';
import { instantsOf, momentOf } from './bookingPeriod';

// The zone outlives a test, so it is set back for the next one.
afterEach(() => setZoneOf('MY'));

test.each(['01:30pm', '1:30pm', '01:30 pm'])(
  'the time "%s" is half past one in the app’s country',
  (time) => {
    // 13:30 at UTC+8 is 05:30 UTC; at UTC+7, below, it is 06:30.
    expect(momentOf('2026-03-05', time)?.toISOString()).toBe('2026-03-05T05:30:00.000Z');
    setZoneOf('ID');
    expect(momentOf('2026-03-05', time)?.toISOString()).toBe('2026-03-05T06:30:00.000Z');
  },
);

// In order: no length, end before start, no end, and a day that can't be read.
test.each([
  ['2026-03-05', '10:00am', '2026-03-05', '10:00am'],
  ['2026-03-05', '10:00am', '2026-03-04', '10:00am'],
  ['2026-03-05', '10:00am', null, null],
  ['yesterday', '10:00am', '2026-03-04', '10:00am'],
])('%s %s to %s %s is no period', (startDate, startTime, endDate, endTime) => {
  expect(instantsOf({ startDate, startTime, endDate, endTime })).toBeNull();
});
