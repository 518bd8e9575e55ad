import type { TextKey } from 'App/base/translations/en';
import type { Translate } from 'App/base/translations/Translator';
import type { Booking, BookingLine, BookingPrice, CountryCode } from 'App/services/records';

export const ADDON_TYPES = {
  WITH_DRIVER: 'with-driver',
  DELIVERY: 'with-delivery',
  NO_ADDON: 'no-addon',
} as const;

/** A quote, with the add-on service that the guest chose in the checkout. */
export interface ShownPrice extends BookingPrice {
  addOn?: { type?: string; addOnPolicy?: { name?: string } | null } | null;
}

const DRIVER_FEE = 'driver-delivery-fee';
const TRANSPORT_FEE = /car-pick-up|car-drop-off/;

/** The lines of a quote that `PriceRows` draws unchanged. Delivery, pick-up and driver fees have rows of their own. */
export function plainLines(price: ShownPrice, country: CountryCode | undefined): BookingLine[] {
  return (price.bookingLines ?? []).filter(
    ({ slug }) =>
      slug !== DRIVER_FEE && !TRANSPORT_FEE.test(slug) && !(slug === 'basic-protection' && country === 'ID'),
  );
}

/** Indonesia: what a line is called, in the reader's language. Its `name` is in the language of whoever booked. */
export const indonesianLabel = ({ slug, name }: BookingLine, t: Translate): string =>
  slug === 'delivery-fee' ? t('checkout_price_delivery_fee') : t(`${slug}_title`, undefined, name);

export interface TransportFee {
  /** Translation key. */
  title: 'car_delivery' | 'car_pickup';
  fee: string;
  /** What is left to pay after the discount. */
  discounted?: string;
}

const formatRinggit = (amount: number) => `RM${amount.toFixed(1)}`;

const TRANSPORT = [
  { title: 'car_delivery', slug: 'car-drop-off' },
  { title: 'car_pickup', slug: 'car-pick-up' },
] as const;

/** The fees for bringing and fetching the car; `charged` is what the guest pays after the discount. */
export function transportLines(lines: readonly BookingLine[]): (TransportFee & { charged: number })[] {
  const amountOf = (slug: string) => lines.find((line) => line.slug === slug)?.amount;
  return TRANSPORT.flatMap(({ title, slug }) => {
    const fee = amountOf(`${slug}-fee`);
    if (fee === undefined) return [];
    const reduced = amountOf(`${slug}-discount-fee`);
    const discounted = reduced ? formatRinggit(reduced) : undefined;
    return [{ title, fee: formatRinggit(fee), discounted, charged: reduced || fee }];
  });
}

/** Only Malaysia brings cars to the guest and fetches them. */
export const transportFees = (price: ShownPrice, country: CountryCode | undefined): TransportFee[] =>
  country === 'MY' ? transportLines(price.bookingLines ?? []) : [];

/** The driver's row in a quote, when the guest chose a driver. */
export function driverFee(price: ShownPrice): { name: string; amount: number } | null {
  const { addOn, bookingLines = [] } = price;
  const line = bookingLines.find(({ slug }) => slug === DRIVER_FEE);
  if (addOn?.type !== ADDON_TYPES.WITH_DRIVER || !(addOn.addOnPolicy || line)) return null;
  return { name: addOn.addOnPolicy?.name ?? line?.name ?? '', amount: line?.amount ?? 0 };
}

const ALWAYS_SHOWN = ['rental-fee', 'basic-protection', 'extra-protection'];

/** The price lines that the page of a booking draws, one `FeeLine` each. The driver has a `DriverFee`. */
export const feeLines = (lines: readonly BookingLine[], country: CountryCode) =>
  lines.filter(({ slug }) => ALWAYS_SHOWN.includes(slug) || (country === 'ID' && slug !== DRIVER_FEE));

/** Explains how the rental fee was calculated. */
export function rateTexts(
  { pricing }: BookingLine,
  days: number | undefined,
): { rate: TextKey; note?: TextKey } {
  const rate = days === 1 ? 'price_per_one_day' : 'price_per_days';
  if (!pricing) return { rate };
  return pricing.unit === 'hours'
    ? { rate: 'fee_hours', note: 'fee_hours_note' }
    : { rate, note: 'fee_rate_note' };
}

/** Indonesia: the driver whom the guest has booked with the car. */
export function bookedDriver({ meta, listing }: Booking) {
  const addon = meta?.bookingAddon;
  if (addon?.slug !== ADDON_TYPES.WITH_DRIVER) return null;
  const fee = listing.bookingPrice?.bookingLines.find(({ slug }) => slug === DRIVER_FEE);
  return {
    hours: meta?.driverDuration,
    description: addon.addonPricingPolicies?.description,
    amount: fee?.amount ?? 0,
  };
}
