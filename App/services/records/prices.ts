import { flag, id, list, maybe, number, type Of, or, record, text } from 'App/base/shape';

/** For trips of at least this `duration`, `value` per cent of the usual rate are paid. */
export const PricingPolicy = record({ unit: maybe(text), duration: number, value: number });
export type PricingPolicy = Of<typeof PricingPolicy>;

export const BookingLine = record({
  /** "rental-fee", "driver-delivery-fee" …; a "-discount-fee" holds what is left to pay, not the discount. */
  slug: text,
  name: or(text, ''),
  amount: number,
  /** For a rental fee that is counted in hours, weeks or months. */
  pricing: maybe(record({ unit: maybe(text), duration: maybe(number) })),
  /** For a security deposit, which may be held in another currency than the price. */
  currency: maybe(text),
  /** For a security deposit: missing until it has been paid back. */
  refunded_at: maybe(text),
});
export type BookingLine = Of<typeof BookingLine>;

const price = {
  /** What the checkout shows as the price. If it is missing, the price is unknown, not zero. */
  totalAmount: maybe(number),
  /** Before any reduction. */
  grossAmount: maybe(number),
  /** What the guest pays in the end. */
  netAmount: maybe(number),
  currency: maybe(text),
  days: maybe(number),
  perDayAmount: maybe(number),
  /** Present when the price is reduced. */
  slashedPrice: maybe(
    record({ totalAmount: maybe(number), perDayAmount: maybe(number), discount: maybe(number) }),
  ),
  pricingPolicy: maybe(
    record({ name: maybe(text), description: maybe(text), unit: maybe(text), duration: maybe(number) }),
  ),
  bookingPromo: maybe(
    record({
      userPromoUUID: maybe(id),
      code: or(text, ''),
      name: maybe(text),
      description: maybe(text),
      discountAmount: or(number, 0),
    }),
  ),
  bookingLines: list(BookingLine),
  insurancePackages: list(record({ slug: text, amount: number })),
  /** True when the host does not offer the car on these days. It can be requested all the same. */
  isOutOfAvailability: maybe(flag),
};

/** The price that a booking was made at. */
export const BookingPrice = record(price);
export type BookingPrice = Of<typeof BookingPrice>;

/** A price at which the car can be booked now: without these members there would be nothing to agree to. */
export const Quote = record({ ...price, totalAmount: number, netAmount: number, currency: text });
export type Quote = Of<typeof Quote>;
