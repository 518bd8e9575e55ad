/*
 * Checks the texts for a booking's period: that they follow the country's time zone, and that the
 * first day leaves out a month or year it shares with the last.
 */
import { setZoneOf } from 'App/base/time';
import { daysAndHoursOf, requestPeriod } from './bookingTexts';

test.each([
  ['MY', '3 Jan - 5 Jan, 09:00 am - 06:00 pm', '03 - 05 Jan 2022, 09:00 am - 06:00 pm'],
  ['ID', '3 Jan - 5 Jan, 08:00 am - 05:00 pm', '03 - 05 Jan 2022, 08:00 am - 05:00 pm'],
])('days and hours are those of %s, in whichever time zone the device is', (country, short, full) => {
  setZoneOf(country);
  // The instants are in UTC: 01:00Z is 09:00 in Malaysia, at UTC+8, and 08:00 at UTC+7, the zone
  // expected for Indonesia.
  const period = { requestStartAt: '2022-01-03T01:00Z', requestEndAt: '2022-01-05T10:00Z' };
  expect([daysAndHoursOf(period), requestPeriod(period)]).toEqual([short, full]);
});

test.each([
  ['2022-03-05', '2022-03-10', '05 - 10 Mar 2022'],
  ['2022-02-05', '2022-03-10', '05 Feb - 10 Mar 2022'],
  ['2021-12-30', '2022-01-02', '30 Dec 2021 - 02 Jan 2022'],
])('a host reads how long a request from %s to %s is', (from, to, expected) => {
  // 01:00Z falls on the same date in both zones, so the zone set by the test above does not alter
  // the days.
  const period = { requestStartAt: `${from}T01:00Z`, requestEndAt: `${to}T01:00Z` };
  expect(requestPeriod(period).split(',')[0]).toBe(expected);
});
