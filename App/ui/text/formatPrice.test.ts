/*
 * Lists amounts with the text expected for them. Rupiah is grouped by dots, loses its sign and
 * trailing zeros, and is also read from texts; in ringgit a text passes unchanged.
 */
import { formatPrice } from './formatPrice';

test.each([
  [null, 'myr', undefined],
  [undefined, 'ID', undefined],
  [0, 'ID', 'Rp0'],
  [0, 'myr', 'RM0'],
  [150000, 'ID', 'Rp150.000'],
  [1500000, 'idr', 'Rp1.500.000'],
  [1500.5, 'idr', 'Rp1.500,5'],
  [1500.25, 'ID', 'Rp1.500,25'],
  [-2500, 'idr', 'Rp2.500'],
  [999.999, 'ID', 'Rp1.000'],
  ['Rp 1.500', 'idr', 'Rp1.500'],
  ['free', 'idr', 'Rp0'],
  [150.5, 'myr', 'RM150.5'],
  ['150.00', 'MY', 'RM150.00'],
  [0.1 + 0.2, 'myr', 'RM0.3'],
  [500, undefined, 'RM500'],
])('%p in %p reads %p', (amount, currency, text) => {
  expect(formatPrice(amount, currency)).toBe(text);
});
