/*
 * Checks how a card's price, its unit and its tag labels follow from a car and an optional quote.
 * No quote and an empty quote differ: without one the listing's own reduction counts, with one
 * only the quote's does.
 */
import { type CardCar, type CardQuote, getPrice, getUnit, tagLabels } from './carCard';

const ringgit = (basePrice: number, slashedPrice?: number): CardCar => ({
  pricing: { basePrice, slashedPrice, currency: 'myr', list: [] },
});

// The empty quote `{}` hides the listing's 150, so 180 stands alone. A reduction of 0 counts as
// none.
test.each<[string, CardCar, CardQuote | undefined, object]>([
  ['a reduced price', ringgit(180, 150), undefined, { struck: 'RM180', amount: 'RM150' }],
  ['no reduction', ringgit(180, 0), undefined, { amount: 'RM180' }],
  [
    'a reduced quote',
    ringgit(180, 150),
    { slashedPrice: { perDayAmount: 120 } },
    { struck: 'RM180', amount: 'RM120' },
  ],
  ['a quote as usual', ringgit(180, 150), {}, { amount: 'RM180' }],
  [
    'rupiah',
    { pricing: { basePrice: 350_000, currency: 'idr', list: [] } },
    undefined,
    { amount: 'Rp350.000' },
  ],
])('the card shows the price with %s', (_, car, quote, expected) => {
  expect(getPrice(car, quote)).toEqual(expected);
});

const perDay = { tKey: 'car_card_per_day' };
const forHours = { tKey: 'car_card_for_hours', value: { value: 12 } };
const hours = { unit: 'hours', duration: 12 };
const bookedByHour: CardCar = {
  bookingPrice: { pricingPolicy: hours, bookingLines: [], insurancePackages: [] },
};

// The booking's hours count only when the quote has a policy too, even one in days.
test.each<[string, CardCar, CardQuote | undefined, object]>([
  ['hours in the quote', {}, { pricingPolicy: hours }, forHours],
  ['hours in the booking', bookedByHour, { pricingPolicy: { unit: 'days', duration: 1 } }, forHours],
  ['a quote without a policy', bookedByHour, {}, perDay],
  ['no quote', bookedByHour, undefined, perDay],
])('the card names what the price is for with %s', (_, car, quote, expected) => {
  expect(getUnit(car, quote)).toEqual(expected);
});

// "new" has no entry in the table, so it yields no label.
test('labels stand in the order of the table, whatever the order of the tags', () => {
  expect(tagLabels({ tags: ['recommended', 'new', 'long-term'] })).toEqual([
    'long_term_tag',
    'recommended_tag',
  ]);
});
