/*
 * Shapes for a host's earnings: single payouts, each with the booking behind it, and a summary
 * that collects them into labelled groups. Within a payout only `amount` has neither a fallback
 * nor leave to be missing, so code that shows the booking, its car or its price must cope with
 * their absence.
 */
import { list, mainList, maybe, number, type Of, or, record, text } from 'App/base/shape';
import { CarModel } from './car';
import { BookingLine } from './prices';
import { BookingMeta } from './rentals';

/** What a host earned with one booking. */
export const Payout = record({
  amount: number,
  currency: maybe(text),
  status: or(text, ''),
  payoutAccount: maybe(record({ accountNumber: maybe(text), bank: maybe(text) })),
  booking: maybe(
    record({
      refNo: or(text, ''),
      requestStartAt: maybe(text),
      requestEndAt: maybe(text),
      meta: maybe(BookingMeta),
      listing: maybe(
        record({ featuredMedia: maybe(text), registrationNo: maybe(text), model: maybe(CarModel) }),
      ),
      bookingPrice: maybe(
        record({
          perDayAmount: maybe(number),
          days: maybe(number),
          rentalFee: maybe(number),
          commissionPercent: maybe(number),
          commissionAmount: maybe(number),
        }),
      ),
      bookingLines: list(BookingLine),
    }),
  ),
});
export type Payout = Of<typeof Payout>;

/**
 * Two levels deep: `payouts` holds groups, and the payouts themselves are in each group's `data`.
 * A missing total reads as 0.
 */
export const PayoutSummary = record({
  /** Bookings, not money. */
  totalPayouts: or(number, 0),
  totalEarnings: or(number, 0),
  payouts: mainList(record({ groupBy: or(text, ''), data: mainList(Payout) })),
});
export type PayoutSummary = Of<typeof PayoutSummary>;
