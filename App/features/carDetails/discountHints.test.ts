import type { PricingPolicy } from 'App/services/records';
import { discountHints } from './discountHints';

const row = (unit: string, duration: number, value: number): PricingPolicy => ({ unit, duration, value });
const ALL = [row('days', 7, 80), row('days', 30, 60), row('hours', 12, 70)];

const period = (days: number, endTime = '10:00am') => ({
  startDate: '2026-03-01',
  startTime: '10:00am',
  endDate: `2026-03-${String(1 + days).padStart(2, '0')}`,
  endTime,
});
const of = (list: PricingPolicy[], chosen = {}) =>
  discountHints({ pricing: { currency: 'myr', list } }, chosen);

test.each([
  [3, undefined],
  [5, { numOfDays: 2, percentage: '20%' }],
  [7, undefined],
  [19, undefined],
  [25, { numOfDays: 5, percentage: '40%' }],
  [30, undefined],
])('a rental of %i days gets the hint %p', (days, hint) => {
  expect(of(ALL, period(days)).weeklyMonthly).toEqual(hint);
});

test.each([
  ['10:00pm', { noOfHours: 12, percentage: '30%' }],
  ['11:00pm', undefined],
])('a rental from 10:00am to %s gets the hint %p', (endTime, hint) => {
  expect(of(ALL, period(0, endTime)).hourly).toEqual(hint);
});

test('without a period the page names all discounts of the car, and no others', () => {
  expect(of(ALL)).toEqual({
    weeklyMonthly: {
      numberOfDaysAlert: 7,
      dayAlertPercent: 20,
      numberOfMonthsAlert: 30,
      monthAlertPercent: 40,
    },
    hourly: { currency: 'myr' },
  });
  expect(of([row('days', 30, 60), row('hours', 6, 90)])).toEqual({
    weeklyMonthly: { numberOfMonthsAlert: 30, monthAlertPercent: 40 },
    hourly: undefined,
  });
  expect(of([row('days', 14, 75)], period(5))).toEqual({});
});
