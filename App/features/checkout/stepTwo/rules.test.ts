/*
 * Checks the rules of the second checkout step as tables of cases, without rendering a screen:
 * which button and way follow from the means of payment, which ways to pay a country offers, which
 * fee rows a quote gives, and how many kilometres are free. Results are flattened to short
 * strings, so that a case reads as one line. The cases share the addresses, methods and quotes
 * declared here and change them by spreading into new objects, so no case affects another.
 */
import { addShippedTexts } from 'App/base/translations/catalogue';
import { en } from 'App/base/translations/en';
import { t } from 'App/base/translations/Translator';
import { choicesIn, firstChoice, type Means } from 'App/domain/payment/choice/paymentMeans';
import type { PaymentType } from 'App/domain/payment/paymentTypes';
import type { Address, PaymentMethod, Quote } from 'App/services/records';
import type { CheckoutParams } from '../params';
import { feeRows } from './feeRows';
import { includedRows } from './IncludedList';
import { payButtonOf, wayToPay } from './paymentRules';

// The expected fee rows are English sentences made with the real `t`, so the texts have to be
// registered before the first case runs.
beforeAll(() => addShippedTexts({ en }));

const home: Address = { id: 5, name: 'Home' };
const gold = { name: 'Gold Plan', slug: 'gold-plan', serviceCharge: 10 };
const driver = {
  type: 'with-driver',
  pickupAddress: home,
  dropOffAddress: home,
  addOnPolicy: { basePrice: 150_000, geofenceId: 'bali', description: 'Per 12 hours' },
  driverDuration: 18,
} as const;

const wallet: PaymentMethod = { id: 'w', type: 'wallet', channel: 'wallet', isPrimary: false };
const card: PaymentMethod = { id: 'c', type: 'card', isPrimary: true };
/**
 * Returns a copy, so `card` and `wallet` keep their own `isPrimary` for the other cases.
 */
const makePrimary = (method: PaymentMethod, isPrimary = true) => ({ ...method, isPrimary });

// "off" after the title means a disabled button, and the way is the target followed by the id of
// the method, if there is one. Unless a case says otherwise, the total is 100 and the balance 500.
// A balance of 100 still pays, because the rule is `total > balance`; 99.99 doesn't.
test.each<[PaymentType, Partial<Means>, button: string, way: string]>([
  ['wallet', { balance: 100 }, 'pay_btn', 'request w'],
  ['wallet', { balance: 99.99 }, 'pay_btn off', 'request w'],
  ['wallet', { balance: undefined }, 'pay_btn off', 'request w'],
  ['wallet', { methods: [wallet] }, 'pay_btn off', 'alert w'],
  ['wallet', { methods: [wallet], total: 0, balance: 0 }, 'pay_btn', 'request'],
  ['wallet', { methods: [card] }, 'pay_btn', 'alert'],
  ['wallet', { methods: [card, makePrimary(card, false)] }, 'pay_btn', 'alert'],
  ['credit-card', {}, 'pay_btn', 'request c'],
  ['credit-card', { methods: [] }, 'pay_btn', 'alert'],
  ['credit-card', { methods: [makePrimary(wallet), makePrimary(card, false)] }, 'pay_btn off', 'request w'],
  ['ewallet', {}, 'next_btn', 'EWalletOptionsScreen'],
  ['virtual-account', {}, 'next_btn', 'BankOptionsScreen'],
  ['virtual-account', { total: 0 }, 'pay_btn', 'request'],
  ['wallet', { total: 0, balance: undefined }, 'pay_btn', 'request'],
])('the button for paying by %s with %j is %s and leads to %s', (type, more, button, expected) => {
  // `more` comes last so that a case can also take a value away: `balance: undefined` replaces the
  // 500, `cannotPay` then reads it as 0, and 100 > 0 disables the button.
  const means: Means = { type, total: 100, balance: 500, methods: [card, wallet], ...more };
  const { title, disabled } = payButtonOf(means);
  expect(disabled ? `${title} off` : title).toBe(button);
  const way = wayToPay(means);
  // Some ways have no `method` key at all, such as the request for a total of 0, hence the `in`
  // check before the read.
  const method = 'method' in way ? way.method?.id : undefined;
  // The filter drops a missing id, so an alert without a method reads "alert" with no trailing
  // space.
  expect([way.to, method].filter(Boolean).join(' ')).toBe(expected);
});

// The order of the choices counts too, as `toEqual` compares arrays position by position. From
// abroad, a car in MY loses the wallet and one in ID starts with the card instead of the e-wallet.
test.each([
  ['MY', 'the same country', ['wallet', 'credit-card', 'ewallet'], 'wallet'],
  ['MY', 'Indonesia', ['credit-card', 'ewallet'], 'credit-card'],
  ['ID', 'the same country', ['virtual-account', 'credit-card', 'ewallet'], 'ewallet'],
  ['ID', 'Malaysia', ['virtual-account', 'credit-card', 'ewallet'], 'credit-card'],
] as const)('a car in %s can be paid from %s by %j, at first by %s', (country, from, choices, first) => {
  // The second column is also part of the test's title, so the flag is derived from its wording:
  // any text but this exact one means abroad.
  const isAbroad = from !== 'the same country';
  expect(choicesIn(country, isAbroad)).toEqual(choices);
  expect(firstChoice(country, isAbroad, [card])).toBe(first);
});

const line = (slug: string, amount: number) => ({ slug, name: slug, amount });
/**
 * The figures agree with each other: 2 days at 110 make the rental line of 220, and the insurance
 * of 30 brings the total to 250.
 */
const quote: Quote = {
  totalAmount: 250,
  netAmount: 250,
  currency: 'myr',
  days: 2,
  perDayAmount: 110,
  bookingLines: [line('rental-fee', 220)],
  insurancePackages: [{ slug: 'extra-protection', amount: 30 }],
};
const rupiah: Quote = {
  totalAmount: 1,
  netAmount: 1,
  currency: 'idr',
  days: 3,
  perDayAmount: 350_000,
  bookingLines: [line('rental-fee', 1_050_000), line('driver-delivery-fee', 300_000)],
  insurancePackages: [{ slug: 'gold-plan', amount: 135_000 }],
};
/**
 * Gives the part of a quote that holds the host's discount, to be spread over `quote` or `rupiah`.
 */
const offerOf = (discount: number) => ({ pricingPolicy: { name: 'Weekly' }, slashedPrice: { discount } });
const offer = offerOf(22);
const bookingPromo = { code: 'CUTI15', discountAmount: 33 };

type Choices = Partial<CheckoutParams>;

// Each case lists all its rows in order. With a promo, the discount of 22 gives no row. The
// services add up what is really charged: 10.1 for the delivery, whose full 15 is struck, plus
// 20.2 for the pick-up, whose discount line of 0 changes nothing, makes 30.3. In rupiah the
// discount is taken off within the rental row instead: 1,050,000 - 50,000 = 1,000,000.
test.each<[string, Quote, 'MY' | 'ID', PaymentType, Choices, string[]]>([
  ['a car without extras', quote, 'MY', 'wallet', {}, ['RM110 x 2 day(s): RM220', 'Basic Protection: RM0']],
  [
    "a promo, which replaces the host's discount",
    { ...quote, ...offer, bookingPromo },
    'MY',
    'wallet',
    { selectedCdw: 'super' },
    ['RM110 x 2 day(s): RM220', 'Extra Protection: RM30', 'Promo (CUTI15): -RM33'],
  ],
  [
    "the host's discount, and two services, one of them discounted",
    {
      ...quote,
      ...offer,
      bookingLines: [
        ...quote.bookingLines,
        ...[line('car-drop-off-fee', 15), line('car-drop-off-discount-fee', 10.1)],
        ...[line('car-pick-up-fee', 20.2), line('car-pick-up-discount-fee', 0)],
      ],
    },
    'MY',
    'wallet',
    { delivery: home, pickup: home },
    [
      ...['RM110 x 2 day(s): RM220', 'Basic Protection: RM0'],
      'Additional Services: RM30.3 (Car Delivery RM15.0 RM10.1, Car Pick Up RM20.2)',
      'Weekly discount: -RM22',
    ],
  ],
  [
    "the host's discount, an insurance package, a driver and a deposit",
    { ...rupiah, ...offerOf(50_000) },
    'ID',
    'ewallet',
    { selectedCdw: gold, addOn: driver },
    [
      ...['Rp350.000 x 3 day(s): Rp1.050.000 Rp1.000.000', 'Gold Plan: Rp135.000'],
      ...['Service fee: Rp20.000 Rp0', 'Deposit: Rp0', 'Driver hour: 18 hour(s)', 'With driver: Rp300.000'],
    ],
  ],
])('the fees of %s', (_, given, country, paymentType, choices, expected) => {
  const rows = feeRows({ quote: given, country, paymentType, choices, t }).map((row) => {
    // The struck price goes before the one that counts, so "Rp20.000 Rp0" means that 20,000 is
    // crossed out and nothing is charged.
    const amounts = ({ struck, amount }: { struck?: string; amount?: string }) =>
      [struck, amount].filter(Boolean).join(' ');
    const figures = row.figures?.map((figure) => `${figure.title} ${amounts(figure)}`).join(', ');
    return `${row.label}: ${amounts(row)}${figures ? ` (${figures})` : ''}`;
  });
  expect(rows).toEqual(expected);
});

test('the free kilometres depend on the currency and the days', () => {
  // `flatMap` drops the `false` entries and the other rows, which leaves the one mileage figure in
  // an array.
  const mileage = (given: Quote) =>
    includedRows(given, 'MY', {}).flatMap((row) => (row && row.slug === 'mileage' ? [row.titleValue] : []));
  // Both quotes are asked about with 'MY', so the difference can't come from the country: 200 km x
  // 2 days = 400, and 400 km x 3 days = 1200.
  expect([mileage(quote), mileage(rupiah)]).toEqual([[400], [1200]]);
});
