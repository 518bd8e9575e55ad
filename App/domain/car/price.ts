import type { CountryCode, PricingPolicy, SuggestedPricing } from 'App/services/records';

export type PriceRange = Required<Pick<SuggestedPricing, 'minPrice' | 'maxPrice'>> &
  Pick<SuggestedPricing, 'pricingPolicy'>;

const cars = (maxPrice: number) => ({ minPrice: 99_000, maxPrice });
const MOTORBIKE = { minPrice: 40_000, maxPrice: 100_000 };

/** Rupiah a day for Indonesian cars without an insurance. For all others the back end suggests a range. */
const PRICE_RANGES_BY_TYPE: Partial<Record<string, typeof MOTORBIKE>> = {
  sedan: cars(400_000),
  suv: cars(1_500_000),
  mpv: cars(400_000),
  pickup: cars(700_000),
  wagon: cars(400_000),
  coupe: cars(400_000),
  convertible: cars(1_500_000),
  hatchback: cars(400_000),
  scooter: MOTORBIKE,
  'naked-bike': MOTORBIKE,
  'sports-bike': MOTORBIKE,
  'trail-bike': MOTORBIKE,
  cruiser: MOTORBIKE,
  adventure: MOTORBIKE,
  'ev-bikes': MOTORBIKE,
};

export const priceRangeOfType = (type = '') => PRICE_RANGES_BY_TYPE[type] ?? cars(400_000);

export const PRICE_STEP: Record<CountryCode, number> = { MY: 5, ID: 10_000 };

/** The price that the host has set before, if it still fits. */
export const firstPrice = ({ minPrice, maxPrice }: PriceRange, basePrice: number | null = null): number =>
  basePrice !== null && basePrice >= minPrice && basePrice <= maxPrice ? basePrice : minPrice;

/** What the host gets of the rent, in per cent. The protection with which the car was listed decides. */
export function hostShare(hasShield = false, currency = 'myr'): number {
  if (!hasShield) return 75;
  return currency === 'idr' ? 68 : 60;
}

/** What guests pay a day when they stay long, in whole ringgit or rupiah: `value` per cent of the usual price. */
export const longStayPrice = ({ value }: Pick<PricingPolicy, 'value'>, basePrice: number): number =>
  Math.round((basePrice * value) / 100);

/** What the host earns with a long stay: less a day, and that for a week or a month. */
export function earningsOf(policy: PricingPolicy, basePrice: number, share: number) {
  const { duration, value } = policy;
  const perDay = (longStayPrice(policy, basePrice) * share) / 100;
  return {
    perDay,
    perPeriod: perDay * duration,
    discount: 100 - value,
    unit: duration === 7 ? 'week_text' : 'month_text',
  } as const;
}
