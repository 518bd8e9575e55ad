import { readAs } from 'App/base/shape';
import type { Translate } from 'App/base/translations/Translator';
import { Payout, PayoutAccount } from 'App/services/records';
import { payoutLines } from './payoutLines';

/**
 * Translates two keys and returns any other key unchanged, which is why `day_text` appears in the
 * expected lines.
 */
const t: Translate = (key, values) =>
  new Map<string, string>([
    ['driver_fee', 'Driver Fee:'],
    ['checkout_driver_duration', `${values?.value} hour(s)`],
  ]).get(key) ?? key;

/**
 * Takes a partial booking and throws when the shape refuses it, so that a wrong fixture fails with
 * the place of the error and not with a puzzling comparison.
 */
const payout = (booking: object): Payout => {
  const reading = readAs(Payout, { amount: 540, currency: 'myr', status: 'pending', booking });
  if (!reading.ok) throw new Error(reading.where);
  return reading.data;
};

/**
 * The numbers agree with each other: 3 days at 200 make 600, 10% of that is 60, and 540 is left as
 * the payout. `payoutLines` prints them and calculates none.
 */
const bookingPrice = {
  perDayAmount: 200,
  days: 3,
  rentalFee: 600,
  commissionPercent: 10,
  commissionAmount: 60,
};

// Delivery comes first in `bookingLines` but after the driver in the result, as the order is fixed
// by `payoutLines`.
test.each([
  ['no extras', { bookingPrice }, ['RM200 x 3 day_text RM600', 'platform_commission_title 10% -RM60']],
  [
    'a driver for some hours, and delivery',
    {
      bookingPrice,
      meta: { driverDuration: 12 },
      bookingLines: [
        { slug: 'delivery-fee', amount: 20 },
        { slug: 'driver-delivery-fee', amount: 150 },
      ],
    },
    [
      'RM200 x 3 day_text RM600',
      'Driver Fee - 12 hour(s) RM150',
      'delivery_fee RM20',
      'platform_commission_title 10% -RM60',
    ],
  ],
  [
    'a driver whose hours are unknown',
    { bookingPrice, bookingLines: [{ slug: 'driver-delivery-fee', amount: 150 }] },
    ['RM200 x 3 day_text RM600', 'Driver Fee: RM150', 'platform_commission_title 10% -RM60'],
  ],
  ['no price from the service', {}, []],
])('the sums of a payout with %s', (_, booking, expected) => {
  const lines = payoutLines(payout(booking), t);
  // Joins each line into one string. `filter(Boolean)` drops a missing note, which would otherwise
  // leave a double space.
  expect(lines.map(({ left, leftNote, right }) => [left, leftNote, right].filter(Boolean).join(' '))).toEqual(
    expected,
  );
});

// A `bankCode` of null is accepted, while an empty object isn't an account.
test.each([
  [{ bank: 'Maybank', accountNumber: '1640', bankCode: null }, true],
  [{}, false],
])('the answer %j holds an account: %s', (answer, expected) => {
  expect(readAs(PayoutAccount, answer).ok).toBe(expected);
});
