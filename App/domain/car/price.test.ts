/*
 * Checks what a host earns with a long stay, and with which price a listing begins.
 */
import { formatPrice } from 'App/ui/text/formatPrice';
import { earningsOf, firstPrice, hostShare } from './price';

// First row: 85% of RM100 is RM85, of which the host's 75% is RM63.75 a day, or RM446.25 for seven
// days.
test.each([
  ['myr', 'basic', 100, 7, 85, 'RM446.25', 'RM63.75', 'week_text'],
  ['myr', 'shield', 100, 7, 85, 'RM357', 'RM51', 'week_text'],
  // Guests pay RM60 a day, not RM59.50.
  ['myr', 'shield', 85, 30, 70, 'RM1080', 'RM36', 'month_text'],
  ['idr', 'basic', 200_000, 30, 70, 'Rp3.150.000', 'Rp105.000', 'month_text'],
])(
  'in %s with %s, %s a day for %s days at %s%% earn %s',
  (currency, cover, price, duration, value, ...earned) => {
    const [period, day, unit] = earned;
    const earnings = earningsOf({ duration, value }, price, hostShare(cover === 'shield', currency));
    expect(formatPrice(earnings.perPeriod, currency)).toBe(period);
    expect(formatPrice(earnings.perDay, currency)).toBe(day);
    expect(earnings.unit).toBe(unit);
  },
);

// Even 200, which is too high, falls to 50 and not to 150.
test('a price outside of the suggested range begins at its lower end', () => {
  const range = { minPrice: 50, maxPrice: 150, pricingPolicy: [] };
  expect([undefined, 40, 100, 200].map((price) => firstPrice(range, price))).toEqual([50, 50, 100, 50]);
});
