import type { BookingLine, BookingPrice, CountryCode } from 'App/services/records';

export const ADDON_TYPES = {
  WITH_DRIVER: 'with-driver',
  DELIVERY: 'with-delivery',
  NO_ADDON: 'no-addon',
} as const;

/** A quote, with the add-on service that the checkout chose. */
export interface ShownPrice extends BookingPrice {
  addOn?: { type?: string; addOnPolicy?: { name?: string } | null } | null;
}

const OWN_ROWS = /car-pick-up|car-drop-off/;

/** The lines drawn as they come. Delivery, pick-up and driver fees have rows of their own. */
export function plainLines(price: ShownPrice, country: CountryCode | undefined): BookingLine[] {
  return (price.bookingLines ?? []).filter(
    ({ slug }) =>
      slug !== 'driver-delivery-fee' &&
      !OWN_ROWS.test(slug) &&
      !(slug === 'basic-protection' && country === 'ID'),
  );
}

export interface TransportFee {
  /** Translation key. */
  title: 'car_delivery' | 'car_pickup';
  fee: string;
  /** What is left to pay after the discount. */
  discounted?: string;
}

const ringgit = (amount: number) => `RM${amount.toFixed(1)}`;

const TRANSPORT = [
  { title: 'car_delivery', slug: 'car-drop-off' },
  { title: 'car_pickup', slug: 'car-pick-up' },
] as const;

/** The fees for bringing and fetching the car; `charged` is what is paid in the end. */
export function transportLines(lines: readonly BookingLine[]): (TransportFee & { charged: number })[] {
  const amountOf = (slug: string) => lines.find((line) => line.slug === slug)?.amount;
  return TRANSPORT.flatMap(({ title, slug }) => {
    const fee = amountOf(`${slug}-fee`);
    if (fee === undefined) return [];
    const discounted = amountOf(`${slug}-discount-fee`);
    const charged = discounted || fee;
    return [{ title, fee: ringgit(fee), discounted: discounted ? ringgit(discounted) : undefined, charged }];
  });
}

/** Only Malaysia brings cars to the guest and fetches them. */
export const transportFees = (price: ShownPrice, country: CountryCode | undefined): TransportFee[] =>
  country === 'MY' ? transportLines(price.bookingLines ?? []) : [];

/** The driver's row, when a driver was chosen. */
export function driverFee(price: ShownPrice): { name: string; amount: number } | null {
  const { addOn, bookingLines = [] } = price;
  const line = bookingLines.find(({ slug }) => slug === 'driver-delivery-fee');
  if (addOn?.type !== ADDON_TYPES.WITH_DRIVER || !(addOn.addOnPolicy || line)) return null;
  return { name: addOn.addOnPolicy?.name ?? line?.name ?? '', amount: line?.amount ?? 0 };
}
