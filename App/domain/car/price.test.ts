import { formatPrice } from 'App/ui/text/formatPrice';
import { earningsOf, firstPrice } from './price';

test.each([
  ['myr', 100, 7, 85, 'RM595', 'RM85', 'week_text'],
  ['myr', 85, 30, 70, 'RM1785', 'RM59.5', 'month_text'],
  ['idr', 200_000, 30, 70, 'Rp4.200.000', 'Rp140.000', 'month_text'],
])('in %s, %s a day for %s days at %s%% earn %s', (currency, price, duration, value, period, day, unit) => {
  const earnings = earningsOf({ duration, value }, price);
  expect(formatPrice(earnings.perPeriod, currency)).toBe(period);
  expect(formatPrice(earnings.perDay, currency)).toBe(day);
  expect(earnings.unit).toBe(unit);
});

test('a price outside of the suggested range begins at its lower end', () => {
  const range = { minPrice: 50, maxPrice: 150, pricingPolicy: [] };
  expect([undefined, 40, 100, 200].map((price) => firstPrice(range, price))).toEqual([50, 50, 100, 50]);
});
