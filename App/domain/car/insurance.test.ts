/*
 * Checks that amounts are read by each country's use of point and comma, also while rupiah are
 * being typed.
 */
import { amountOf, writeRupiah } from './insurance';

test.each([
  ['MY', '100,000', 100_000],
  ['MY', '100000.50', 100_000.5],
  ['MY', 'RM100,000', 100_000],
  ['MY', '100000,00', 100_000],
  ['MY', 'a lot', null],
  ['MY', '', null],
  ['ID', 'Rp150.000.000', 150_000_000],
  ['ID', '150000000', 150_000_000],
  ['ID', 'Rp 150.000.000,00', 150_000_000],
  ['ID', 'Rp150.000.000,-', 150_000_000],
  ['ID', '150,000,000', 150_000_000],
  ['ID', '150,000,000.00', 150_000_000],
  ['ID', '150000000.00', 150_000_000],
  // A digit was just deleted.
  ['ID', 'Rp150.000.00', 15_000_000],
] as const)('in %s the amount "%s" is %s', (country, text, amount) => {
  expect(amountOf(text, country)).toBe(amount);
});

test.each([
  '150,000,000.00',
  '150000000.00',
  '150.000.000.00',
  '150.000.000,00',
  'Rp150.000.000,-',
  'Rp150000000',
])('the field shows 150 million rupiah when "%s" is typed key by key', (text) => {
  // Each key is added to what the field already shows. Text that is no amount yet, such as "R",
  // stays as typed.
  const typed = [...text].reduce((field, key) => writeRupiah(field + key) ?? field + key, '');
  expect(amountOf(typed, 'ID')).toBe(150_000_000);
});
