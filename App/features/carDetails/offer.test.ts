import type { Quote } from 'App/services/records';
import { type Check, offerOf, totalOf } from './offer';

const quote = (totalAmount: number, more: Partial<Quote> = {}): Quote => ({
  totalAmount,
  netAmount: totalAmount,
  currency: 'myr',
  bookingLines: [],
  insurancePackages: [],
  ...more,
});
const firstQuote = quote(300);
const check = (result: Partial<Check>): Check => ({
  data: null,
  isLoading: false,
  isFailed: false,
  refusal: null,
  ...result,
});
const refusal = { errors: ['booking_exists'] };

test.each<[string, Quote | null, Check | null, object]>([
  ['no period', null, null, { kind: 'none' }],
  [
    'the period with which the page opened',
    firstQuote,
    null,
    { kind: 'quote', quote: firstQuote, isChecked: false },
  ],
  ['a new period that is being checked', firstQuote, check({ isLoading: true }), { kind: 'running' }],
  [
    'a new period',
    firstQuote,
    check({ data: quote(500) }),
    { kind: 'quote', quote: quote(500), isChecked: true },
  ],
  ['a check that failed', firstQuote, check({ isFailed: true }), { kind: 'failed' }],
  ['a period that is refused', firstQuote, check({ refusal }), { kind: 'refused', refusal }],
])('the page shows the price of the chosen period: %s', (_, first, newCheck, offer) => {
  expect(offerOf(first, newCheck)).toEqual(offer);
});

test('a reduced total shows the usual one, struck through', () => {
  const reduced = quote(240, { grossAmount: 300, slashedPrice: { totalAmount: 240 } });
  expect(totalOf(reduced)).toEqual({ amount: 'RM240', struck: 'RM300' });
  expect(totalOf(quote(300, { grossAmount: 300 }))).toEqual({ amount: 'RM300' });
});
