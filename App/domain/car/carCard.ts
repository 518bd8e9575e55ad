import type { TextKey } from 'App/base/translations/en';
import type { Listing } from 'App/services/records';
import { formatPrice } from 'App/ui/text/formatPrice';

/** What the card shows of a car. A host's own car may lack any of it. */
export type CardCar = Partial<
  Pick<Listing, 'model' | 'location' | 'ratings' | 'pricing' | 'tags' | 'bookingPrice'>
>;

/** What the card shows of the price for a chosen period. */
export interface CardQuote {
  slashedPrice?: { perDayAmount?: number } | null;
  pricingPolicy?: { unit?: string; duration?: number } | null;
}

export const carName = ({ model }: Partial<Pick<Listing, 'model'>>): string | undefined =>
  [model?.brand.name, model?.name, model?.year].filter(Boolean).join(' ') || undefined;

/** How analytics events name a car. */
export const carEventData = ({ uuid, model }: Pick<Listing, 'uuid' | 'model'>) => ({
  uuid,
  brand: model.brand.name,
  model: model.name,
  year: model.year,
});

/** The price of a day. After a reduction `struck` is the usual one. */
export function getPrice({ pricing }: CardCar, quote?: CardQuote | null) {
  const reduced = quote ? quote.slashedPrice?.perDayAmount : pricing?.slashedPrice;
  const usual = formatPrice(pricing?.basePrice, pricing?.currency);
  return reduced ? { struck: usual, amount: formatPrice(reduced, pricing?.currency) } : { amount: usual };
}

/** "per day" or "for 12 hours", as a translation key and its value. */
export function getUnit({ bookingPrice }: CardCar, quote?: CardQuote | null) {
  const policies = quote?.pricingPolicy ? [quote.pricingPolicy, bookingPrice?.pricingPolicy] : [];
  const hourly = policies.find((policy) => policy?.unit === 'hours');
  return hourly
    ? ({ tKey: 'car_card_for_hours', value: { value: hourly.duration } } as const)
    : ({ tKey: 'car_card_per_day' } as const);
}

/** What screen readers say of a car that can be opened. */
export const describeCar = (car: CardCar): string =>
  [carName(car), car.location?.addressLine2, getPrice(car).amount].filter(Boolean).join(', ');

const TAG_LABELS = {
  'long-term': 'long_term_tag',
  'fire-deal': 'fire_deal_tag',
  reviewed: 'reviewed_tag',
  '12-hour': 'twelve_hour_tag',
  recommended: 'recommended_tag',
} as const;

export const tagLabels = ({ tags = [] }: CardCar): TextKey[] =>
  Object.entries(TAG_LABELS).flatMap(([tag, label]) => (tags.includes(tag) ? label : []));
