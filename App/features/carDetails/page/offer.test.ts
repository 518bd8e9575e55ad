/*
 * Checks how the offer follows from the car's own price and the check of a chosen period, and how
 * a total is written with and without a reduction.
 */
import type { Quote } from 'App/services/records';
import { type Check, offerOf, totalOf } from './offer';

const quote = (totalAmount: number, more: Partial<Quote> = {}): Quote => ({
  ...{ totalAmount, netAmount: totalAmount, currency: 'myr' },
  ...{ bookingLines: [], insurancePackages: [] },
  ...more,
});
const loaded = quote(300);
/**
 * Unaltered it has neither data nor refusal, which offerOf takes for a failed check; a case sets
 * only what matters to it.
 */
const check = (became: Partial<Check>): Check => ({
  ...{ data: null, isLoading: false, isFailed: false, refusal: null },
  ...became,
});
const refusal = { errors: ['booking_exists'] };

// The rows with a check are given the loaded price too, to show that the old 300 doesn't stand in
// for the new period.
test.each<[string, Quote | null, Check | null, object]>([
  ['no period', null, null, { kind: 'none' }],
  ['the period that led here', loaded, null, { kind: 'quote', quote: loaded, isChecked: false }],
  ['a new period that is being checked', loaded, check({ isLoading: true }), { kind: 'running' }],
  [
    'a new period',
    loaded,
    check({ data: quote(500) }),
    { kind: 'quote', quote: quote(500), isChecked: true },
  ],
  ['a check that failed', loaded, check({ isFailed: true }), { kind: 'failed' }],
  ['a period that is refused', loaded, check({ refusal }), { kind: 'refused', refusal }],
])('the price with %s', (_, own, became, offer) => {
  expect(offerOf(own, became)).toEqual(offer);
});

// Both quotes have a gross amount of 300, but only the one with a slashedPrice gets a struck
// total.
test('a reduced total stands with the one that it replaces', () => {
  const reduced = quote(240, { grossAmount: 300, slashedPrice: { totalAmount: 240 } });
  expect(totalOf(reduced)).toEqual({ amount: 'RM240', struck: 'RM300' });
  expect(totalOf(quote(300, { grossAmount: 300 }))).toEqual({ amount: 'RM300' });
});
