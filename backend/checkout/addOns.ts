import type { AddOnPolicy, Id } from 'App/services/records';
import { cities } from 'backend/place/cities';

type Slug = 'with-driver' | 'with-delivery';

const PRICES: Record<string, Record<Slug, number>> = {
  jakarta: { 'with-driver': 175_000, 'with-delivery': 60_000 },
  bali: { 'with-driver': 150_000, 'with-delivery': 45_000 },
};

/** Stands beside the sum, not beside the price of a day. */
const description = 'For the whole trip';

const TEXTS = {
  'with-driver': { name: 'Driver', description },
  'with-delivery': { name: 'Car delivery', description },
} as const;

const isSlug = (slug: string): slug is Slug => Object.hasOwn(TEXTS, slug);

type Price = AddOnPolicy & (typeof TEXTS)[Slug];

/** What 12 hours of a driver, or a day's delivery, cost in an area; undefined where there are none. */
export function addOnPrice(slug: string, geofenceId: Id | undefined): Price | undefined {
  const area = cities.find(({ id }) => String(id) === String(geofenceId));
  const prices = PRICES[area?.slug ?? ''];
  if (!area || !prices || !isSlug(slug)) return undefined;
  return { basePrice: prices[slug], geofenceId: area.id, currency: 'idr', ...TEXTS[slug] };
}
