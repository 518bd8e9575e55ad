import type { Booking, BookingLine, CountryCode } from 'App/services/records';
import { ADDON_TYPES } from './bookingPriceRules';

const PROTECTION = ['basic-protection', 'extra-protection'];

/** The lines of the quote that have a row each. A driver's fee has one of its own. */
export const shownLines = (lines: readonly BookingLine[], country: CountryCode | undefined) =>
  lines.filter(
    ({ slug }) =>
      slug === 'rental-fee' ||
      PROTECTION.includes(slug) ||
      (country === 'ID' && slug !== 'driver-delivery-fee'),
  );

/** Text keys of what the rental fee was reckoned by. */
export function rateTexts({ pricing }: BookingLine, days: number | undefined) {
  const rate = days === 1 ? 'price_per_one_day' : 'price_per_days';
  if (!pricing) return { rate };
  return pricing.unit === 'hours'
    ? { rate: 'fee_hours', note: 'fee_hours_note' }
    : { rate, note: 'fee_rate_note' };
}

/** Indonesia: the driver that comes with the car. */
export function driverOf({ meta, listing }: Booking) {
  const addon = meta?.bookingAddon;
  if (addon?.slug !== ADDON_TYPES.WITH_DRIVER) return null;
  const fee = listing.bookingPrice?.bookingLines.find(({ slug }) => slug === 'driver-delivery-fee');
  return {
    hours: meta?.driverDuration,
    description: addon.addonPricingPolicies?.description,
    amount: fee?.amount ?? 0,
  };
}
