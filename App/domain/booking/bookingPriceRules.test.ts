/*
 * Checks how the lines of a quote are shared out between plain rows, transport rows and the
 * driver's row. `price` builds a quote from slugs, and its second argument replaces whole fields,
 * `bookingLines` included.
 */
import type { BookingLine } from 'App/services/records';
import { driverFee, plainLines, type ShownPrice, transportFees } from './bookingPriceRules';

const line = (slug: string, amount = 20): BookingLine => ({ slug, name: slug, amount });
const price = (slugs: string[], more: Partial<ShownPrice> = {}): ShownPrice => ({
  netAmount: 100,
  currency: 'myr',
  days: 2,
  perDayAmount: 50,
  bookingLines: slugs.map((slug) => line(slug)),
  insurancePackages: [],
  ...more,
});
/**
 * "cleaning" stands for a slug that no rule names, so it passes through in both countries, while
 * "basic-protection" drops out in Indonesia alone.
 */
const all = [
  'rental-fee',
  'basic-protection',
  'driver-delivery-fee',
  'car-pick-up-fee',
  'car-drop-off-fee',
  'cleaning',
];

test.each([
  ['MY', ['rental-fee', 'basic-protection', 'cleaning'], ['car_delivery', 'car_pickup']],
  ['ID', ['rental-fee', 'cleaning'], []],
] as const)(
  'the price of a quote has the right lines and transport rows in %s',
  (country, lines, transport) => {
    expect(plainLines(price(all), country).map(({ slug }) => slug)).toEqual(lines);
    expect(transportFees(price(all), country).map(({ title }) => title)).toEqual(transport);
  },
);

// The discount line holds the reduced price, which becomes `charged`. An amount of 0 is falsy, so
// the full fee of 20 is charged and no reduced price is shown.
test('a discount line of 0 leaves the fee alone, another shows what is left to pay', () => {
  const lines = (discount: number) => ({
    bookingLines: [line('car-drop-off-fee'), line('car-drop-off-discount-fee', discount)],
  });
  expect(transportFees(price([], lines(0)), 'MY')).toMatchObject([
    { fee: 'RM20.0', discounted: undefined, charged: 20 },
  ]);
  expect(transportFees(price([], lines(10)), 'MY')).toMatchObject([
    { fee: 'RM20.0', discounted: 'RM10.0', charged: 10 },
  ]);
});

test('a driver without a fee line costs nothing, and a delivery shows no driver', () => {
  const addOn = { type: 'with-driver', addOnPolicy: { name: 'Driver' } };
  // The explicit `undefined` overrides the empty list from `price`, so this also covers a quote
  // that has no lines at all.
  expect(driverFee(price([], { addOn, bookingLines: undefined }))).toEqual({ name: 'Driver', amount: 0 });
  expect(driverFee(price(all, { addOn: { ...addOn, type: 'with-delivery' } }))).toBeNull();
});
