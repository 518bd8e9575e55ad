/*
 * Works out what a car costs for a period. The length picks at most one discount row, its price
 * competes with the car's own reduced price, and the lower one is multiplied by the days begun.
 * The full price stays in the result next to the total, so that the saving can be shown.
 */
import type { Period, PricingPolicy, Quote } from 'App/services/records';
import { discountsOf, type ListedCar } from './car';
import type { Message } from './messages';
import { HOUR } from './server/clock';

/** The discount for that length: the longest one that is reached, or the one for less than a day. */
function discountFor(car: ListedCar, hours: number): PricingPolicy | undefined {
  // The order of the rows matters: the first hours row that is long enough wins, and otherwise the
  // last days row already reached. With days rows of 7 and 30, a trip of 10 days gets the one for
  // 7.
  const rows = discountsOf(car);
  return (
    rows.find(({ unit, duration }) => unit === 'hours' && hours <= duration) ??
    rows.findLast(({ unit, duration }) => unit === 'days' && duration <= Math.ceil(hours / 24))
  );
}

/**
 * Looked up by duration alone, whatever the unit. Other durations, and a win by the car's own
 * reduced price, read "Special price".
 */
const NAMES: Record<number, Message> = { 7: 'Weekly', 12: '12-hour', 30: 'Monthly' };

const EXTRA_PROTECTION = { myr: 15, idr: 50_000 };

/** What the car costs for the period. `say` puts a text into the caller's language. */
export function quoteFor(
  car: ListedCar,
  { requestStartAt, requestEndAt }: Period,
  say: (message: Message) => string,
): Quote {
  // A discount's value is the percentage still to pay. With a base price of 200, a reduced price
  // of 180 and a value of 85, a day costs min(180, 170) = 170. A trip of 49 hours counts as 3
  // days: 600 in full, 510 to pay, 90 saved.
  const { basePrice, slashedPrice, currency } = car.pricing;
  const hours = (Date.parse(requestEndAt) - Date.parse(requestStartAt)) / HOUR;
  const days = Math.max(1, Math.ceil(hours / 24));
  const discount = discountFor(car, hours);
  const special = slashedPrice || basePrice;
  const discounted = Math.round((basePrice * (discount?.value ?? 100)) / 100);
  const perDay = Math.min(special, discounted);
  const grossAmount = basePrice * days;
  const totalAmount = perDay * days;
  const isReduced = totalAmount < grossAmount;
  const { unit, duration = 0 } = (perDay === discounted && discount) || {};
  return {
    ...{ totalAmount, grossAmount, netAmount: totalAmount, currency, days, perDayAmount: basePrice },
    ...(isReduced && {
      slashedPrice: { totalAmount, perDayAmount: perDay, discount: grossAmount - totalAmount },
      pricingPolicy: { name: say(NAMES[duration] ?? 'Special price'), unit, duration },
    }),
    bookingLines: [{ slug: 'rental-fee', name: say('Rental fee'), amount: grossAmount }],
    insurancePackages: [
      { slug: 'basic-protection', amount: 0 },
      {
        slug: 'extra-protection',
        amount: (currency === 'idr' ? EXTRA_PROTECTION.idr : EXTRA_PROTECTION.myr) * days,
      },
    ],
  };
}
