/** @jest-environment node */

import type { Translate } from 'App/base/translations/Translator';
import {
  bookedDriver,
  driverFee,
  feeLines,
  plainLines,
  transportLines,
} from 'App/domain/booking/bookingPriceRules';
import { extrasOf } from 'App/features/checkout/bookingRequest';
import type { CheckoutParams } from 'App/features/checkout/params';
import { feeRows } from 'App/features/checkout/stepTwo/feeRows';
import type { Address, Booking, BookingPrice, CountryCode, Quote } from 'App/services/records';
import { HOUR } from 'backend/base/clock';
import { carNamed } from 'backend/car/seed';
import { heldPromos } from 'backend/checkout/promos';
import { methodsOf } from 'backend/payments/methods';
import { ownServer } from 'backend/server/testing';

/**
 * Checks that a price adds up to the same total wherever the app lists it. For each row of the
 * table the server gives a quote, takes a booking for the same `wish`, and hands that booking
 * back. `inStepOne` and `inStepTwo` then add up the quote by the app's own rules, `inBooking` does
 * so with the stored booking, and all three must reach the quote's `totalAmount`.
 */
const server = ownServer();

type Choices = Partial<Pick<CheckoutParams, 'selectedCdw' | 'addOn' | 'delivery' | 'pickup'>>;

const sum = (amounts: (number | undefined)[]) => amounts.reduce<number>((all, one = 0) => all + one, 0);

/**
 * Callers filter `lines` by what is to be shown, but pass the unfiltered ones as `services`, so
 * that transport is worked out from the whole list.
 */
const sumOf = (lines: BookingPrice['bookingLines'], services = lines) =>
  sum([...lines.map(({ amount }) => amount), ...transportLines(services).map(({ charged }) => charged)]);

/**
 * `quoteFor` gives a promo or a slashed price, not both, so at most one of the two counts. The
 * missing one is 0 in `sum`.
 */
const reductionsOf = ({ bookingPromo, slashedPrice }: BookingPrice) =>
  sum([bookingPromo?.discountAmount, slashedPrice?.discount]);

const inStepOne = (quote: Quote, country: CountryCode, { addOn }: Choices) =>
  sumOf(plainLines(quote, country), quote.bookingLines) +
  (driverFee({ ...quote, addOn })?.amount ?? 0) -
  reductionsOf(quote);

/** "RM15.5" or "-Rp1.050.000"; a driver's hours are no money. */
const worth = (amount = '') => Number(amount.replace(amount.includes('RM') ? 'RM' : /Rp|\./g, '')) || 0;

const t = ((key: string) => key) as Translate;

/**
 * The rows hold formatted text, so `worth` turns them back into numbers. Reductions carry their
 * minus sign and need no subtraction here.
 */
const inStepTwo = (quote: Quote, country: CountryCode, choices: Choices) =>
  sum(feeRows({ quote, choices, country, paymentType: 'wallet', t }).map(({ amount }) => worth(amount)));

/**
 * Only a promo is taken off: `agreedPrice` has already lowered the rental fee by the host's
 * discount and dropped `slashedPrice`.
 */
function inBooking(booking: Booking, country: CountryCode) {
  const price = booking.listing.bookingPrice;
  if (!price) return undefined;
  const lines = sumOf(feeLines(price.bookingLines, country), booking.bookingLines);
  return lines + (bookedDriver(booking)?.amount ?? 0) - (price.bookingPromo?.discountAmount ?? 0);
}

const cover = (): Choices => ({ selectedCdw: 'super' });
const transport = ([home, office]: Address[]): Choices => ({ delivery: home, pickup: office });
const service =
  (type: 'with-driver' | 'with-delivery') =>
  ([home]: Address[]): Choices => ({
    addOn: { type, pickupAddress: home, dropOffAddress: home, driverDuration: 18 },
  });
const driver = service('with-driver');
const delivery = service('with-delivery');
/** Putri's last address is in Bali, the others are in Jakarta. */
const inBali = (choose: typeof driver) => (addresses: Address[]) => choose(addresses.slice(-1));

// 192 hours are 8 days, enough to reach a 7-day discount where the car has one, and 9 hours fit
// into a 12-hour one. The rows with 15 per cent let a promo take the place of such discounts.
test.each<[car: string, hours: number, promo: number, (addresses: Address[]) => Choices]>([
  ['Myvi', 48, 0, transport],
  ['City', 48, 0, cover],
  ['City', 192, 0, transport],
  ['City', 192, 15, transport],
  ['Axia', 9, 0, cover],
  ['Avanza', 48, 0, driver],
  ['Ertiga', 48, 0, inBali(delivery)],
  ['Ertiga', 48, 15, inBali(driver)],
  ['Innova Zenix', 192, 0, driver],
  ['Innova Zenix', 9, 0, delivery],
])(
  'every list of what a %s costs for %i hours with %i%% off adds up',
  async (name, hours, percent, choose) => {
    const { world } = server();
    const { uuid, country } = carNamed(world, name);
    const me = world.member(country === 'ID' ? 'putri@korvi.test' : 'aina@korvi.test');
    const promo = {
      id: 'p',
      code: 'P',
      name: '',
      percent,
      appName: 'korvi',
      expires: world.clock.in(HOUR),
    } as const;
    heldPromos(world).set(me.user.uuid, [{ ...promo, currency: country === 'ID' ? 'idr' : 'myr' }]);
    const choices = choose(me.addresses);
    const wish = {
      listingUUID: uuid,
      userPromoUUID: percent ? promo.id : null,
      ...extrasOf(country, choices),
      requestStartAt: world.clock.at(country, 40, 9),
      requestEndAt: world.clock.at(country, 40, 9 + hours),
    };
    const ask = world.as(me);
    const quote = (await ask('POST /core/v1/booking/check-availability', wish)) as Quote;
    const paymentMethodId = methodsOf(world, me).find(({ type }) => type === 'card')?.id;
    const request = { ...wish, paymentType: 'credit-card', paymentMethodId };
    const { id } = (await ask('POST /core/v1/booking/request', request)) as Booking;
    const booking = (await ask(`GET /core/v1/booking/${id}`)) as Booking;
    const { perDayAmount = 0, days = 0, bookingLines } = booking.listing.bookingPrice ?? {};

    const sums = [
      inStepOne(quote, country, choices),
      inStepTwo(quote, country, choices),
      inBooking(booking, country),
    ];
    // Comparing whole lists shows in a failure which of the three sums is off.
    expect(sums).toEqual(sums.map(() => quote.totalAmount));
    // The first line is the rent. It must match the daily rate even after `agreedPrice` has
    // reduced both.
    expect(perDayAmount * days).toBe(bookingLines?.[0]?.amount);
  },
);
