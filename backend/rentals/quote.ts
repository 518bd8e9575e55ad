import { longStayPrice } from 'App/domain/car/price';
import type {
  BookingLine,
  InsurancePackage,
  Period,
  PricingPolicy,
  Quote,
  UserPromo,
} from 'App/services/records';
import { daysOf, hoursOf } from 'backend/base/clock';
import type { Message } from 'backend/base/messages';
import { toCents } from 'backend/base/money';
import { discountsOf, type ListedCar } from 'backend/car/cars';

/** What a promo takes off: a share of the rent in per cent, or an amount. */
export interface Reduction {
  percent?: number;
  amount?: number;
}

export type AppliedPromo = Pick<UserPromo, 'id' | 'code' | 'name' | 'description'> & Reduction;

/** What a guest books together with the car. */
export interface Extras {
  protection?: string;
  /** A driver, or the car's way to the guest and back. */
  services?: BookingLine[];
  promo?: AppliedPromo;
}

type Say = (message: Message) => string;

/** Rupiah have no cents. */
export const rounded = (amount: number, currency: string) =>
  currency === 'idr' ? Math.round(amount) : toCents(amount);

/** The discount for a trip of so many hours: a half-day's price, or that of the longest stay which the trip reaches. */
function discountFor(car: ListedCar, hours: number): PricingPolicy | undefined {
  const rows = discountsOf(car);
  return (
    rows.find(({ unit, duration }) => unit === 'hours' && hours <= duration) ??
    rows.findLast(({ unit, duration }) => unit === 'days' && duration <= Math.ceil(hours / 24))
  );
}

const NAMES: Record<number, Message> = { 7: 'Weekly', 12: '12-hour', 30: 'Monthly' };

/** The lowest price a day that the host offers for the period. */
function offerFor(car: ListedCar, period: Period, say: Say) {
  const { basePrice, slashedPrice } = car.pricing;
  const discount = discountFor(car, hoursOf(period));
  const discounted = longStayPrice(discount ?? { value: 100 }, basePrice);
  const perDayAmount = Math.min(slashedPrice || basePrice, discounted);
  const { unit, duration = 0 } = (perDayAmount === discounted && discount) || {};
  return { perDayAmount, policy: { name: say(NAMES[duration] ?? 'Special price'), unit, duration } };
}

/** When there is a "car-pick-up-discount-fee", it is paid in place of the "car-pick-up-fee". */
const sumOf = (lines: BookingLine[]) =>
  lines
    .filter(
      ({ slug }) =>
        !lines.some((other) => other.slug !== slug && other.slug === slug.replace(/-fee$/, '-discount-fee')),
    )
    .reduce((sum, { amount }) => sum + amount, 0);

const EXTRA_PROTECTION_A_DAY = 15;

/** Insurances in Indonesia. `serviceCharge` is their price, in per cent of rent and driver. */
export const insurancePackages: InsurancePackage[] = [
  {
    slug: 'gold-plan',
    name: 'Gold Plan',
    serviceCharge: 100,
    description: 'Kerusakan kecil dan besar ditanggung penuh.',
  },
  {
    slug: 'silver-plan',
    name: 'Silver Plan',
    serviceCharge: 40,
    description: 'Kerusakan kecil dan besar ditanggung sebagian.',
  },
  {
    slug: 'purple-plan',
    name: 'Purple Plan',
    serviceCharge: 20,
    description: 'Kerusakan besar ditanggung sebagian.',
  },
];

/** All protections that a guest can choose, with their prices. `trip` is the price of rent and driver. */
function protectionLines(car: ListedCar, days: number, trip: number, say: Say): BookingLine[] {
  const basic = { slug: 'basic-protection', name: say('Basic protection'), amount: 0 };
  if (car.country === 'MY') {
    const amount = EXTRA_PROTECTION_A_DAY * days;
    return [basic, { slug: 'extra-protection', name: say('Extra protection'), amount }];
  }
  const packages = insurancePackages.map(({ slug, name, serviceCharge }) => ({
    slug,
    name,
    amount: rounded((trip * serviceCharge) / 100, 'idr'),
  }));
  return [basic, ...packages];
}

function reductionBy({ percent = 0, amount = 0 }: AppliedPromo, rent: number, currency: string): number {
  return Math.min(rent, rounded((rent * percent) / 100 + amount, currency));
}

/** What the car costs for the period. With a promo, the host's own discount does not count. */
export function quoteFor(
  car: ListedCar,
  period: Period,
  say: Say,
  { protection, services = [], promo }: Extras = {},
): Quote {
  const { basePrice, currency } = car.pricing;
  const days = daysOf(period);
  const rent = basePrice * days;
  const driver = services.find(({ slug }) => slug === 'driver-delivery-fee')?.amount ?? 0;
  const protections = protectionLines(car, days, rent + driver, say);
  const bookingLines = [
    { slug: 'rental-fee', name: say('Rental fee'), amount: rent },
    ...protections.filter(({ slug }) => slug === protection),
    ...services,
  ];
  const grossAmount = rounded(sumOf(bookingLines), currency);
  const { perDayAmount, policy } = offerFor(car, period, say);
  const discount = promo ? reductionBy(promo, rent, currency) : rent - perDayAmount * days;
  const totalAmount = rounded(grossAmount - discount, currency);
  return {
    totalAmount,
    grossAmount,
    netAmount: totalAmount,
    currency,
    days,
    perDayAmount: basePrice,
    ...(promo && { bookingPromo: { ...promoRecord(promo), discountAmount: discount } }),
    ...(!promo &&
      discount > 0 && {
        slashedPrice: { totalAmount, perDayAmount, discount },
        pricingPolicy: policy,
      }),
    bookingLines,
    insurancePackages: protections.map(({ slug, amount }) => ({ slug, amount })),
  };
}

/** The price as a booking keeps it: the host's reduced rate is the rate, and no longer a discount on another one. */
export function agreedPrice({ slashedPrice, ...quote }: Quote): Quote {
  if (!slashedPrice) return quote;
  const { perDayAmount, discount = 0 } = slashedPrice;
  const { unit, duration } = quote.pricingPolicy ?? {};
  const reduced = (rent: BookingLine): BookingLine => ({
    ...rent,
    amount: rent.amount - discount,
    ...(unit && { pricing: { unit, duration } }),
  });
  const bookingLines = quote.bookingLines.map((line) => (line.slug === 'rental-fee' ? reduced(line) : line));
  return { ...quote, grossAmount: quote.totalAmount, perDayAmount, bookingLines };
}

const promoRecord = ({ id, code, name, description }: AppliedPromo) => ({
  userPromoUUID: id,
  code,
  name,
  description,
});
