import { flag, id, list, maybe, number, type Of, or, record, text } from 'App/base/shape';

/** What is paid of the usual rate from a length on, in per cent. */
export const PricingPolicy = record({ unit: maybe(text), duration: number, value: number });
export type PricingPolicy = Of<typeof PricingPolicy>;

export const BookingLine = record({
  /** "rental-fee", "driver-delivery-fee" …; a "-discount-fee" holds what is left to pay, not the discount. */
  slug: text,
  name: or(text, ''),
  amount: number,
  /** Of a rental fee for whole hours, weeks or months. */
  pricing: maybe(record({ unit: maybe(text), duration: maybe(number) })),
  /** Of a security deposit: it may be held in another currency. */
  currency: maybe(text),
  /** Of a security deposit: empty while it is held. */
  refunded_at: maybe(text),
});
export type BookingLine = Of<typeof BookingLine>;

const price = {
  /** What a checkout asks for. One that is missing does not mean free of charge. */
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
  /** The period lies outside the days that the host offers; the car can be asked for all the same. */
  isOutOfAvailability: maybe(flag),
};

/** As a booking shows it later. */
export const BookingPrice = record(price);
export type BookingPrice = Of<typeof BookingPrice>;

/** One that can be booked at. */
export const Quote = record({ ...price, totalAmount: number, netAmount: number, currency: text });
export type Quote = Of<typeof Quote>;
