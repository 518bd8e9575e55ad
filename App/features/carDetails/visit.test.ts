/*
 * Checks how the ways to open a car's page become one visit, and that a period which can't be used
 * gives way to NO_PERIOD while the car is kept.
 */
import type { CarDetailsParams } from 'App/domain/car/visit';
import { NO_PERIOD } from 'App/domain/period/bookingPeriod';
import { visitOf } from './visit';

const days = { startDate: '2026-03-05', endDate: '2026-03-06' };
const period = { ...days, startTime: '02:00pm', endTime: '04:30pm' };
/**
 * The same period as above as instants: 06:00 UTC is 02:00pm at UTC+8, and 08:30 UTC is 04:30pm.
 */
const link = { id: 'myvi', startDate: '2026-03-05T06:00:00Z', endDate: '2026-03-06T08:30:00Z' };

// Fixes the clock at 8:00 in the morning at UTC+8, so a start at 07:30am that day has begun.
beforeAll(() => jest.useFakeTimers({ now: Date.parse('2026-03-01T00:00:00Z') }));
afterAll(() => jest.useRealTimers());

test.each<[string, CarDetailsParams, object]>([
  ['nothing', undefined, { id: null, period: NO_PERIOD, origin: 'home' }],
  [
    'a card and its period',
    { id: 'myvi', ...period, origin: 'bookmark' },
    { id: 'myvi', period, origin: 'bookmark' },
  ],
  [
    'a card and a period that has begun',
    { id: 'myvi', ...period, startDate: '2026-03-01', startTime: '07:30am' },
    { id: 'myvi', period: NO_PERIOD, origin: 'home' },
  ],
  ['half a period', { id: 'myvi', ...days }, { id: 'myvi', period: NO_PERIOD, origin: 'home' }],
  ['a link', { route: link, origin: 'deeplink' }, { id: 'myvi', period, origin: 'deeplink' }],
  [
    'a link whose end lies before its start',
    { route: { ...link, endDate: '2026-03-01T06:00:00Z' } },
    { id: 'myvi', period: NO_PERIOD, origin: 'home' },
  ],
])('the page opens for the right car and period: %s', (_, params, visit) => {
  expect(visitOf(params)).toEqual(visit);
});
