import type { AddOnPolicy, Id } from 'App/services/records';
import { cities } from 'backend/place/cities';

type Slug = 'with-driver' | 'with-delivery';

const PRICES: Record<string, Record<Slug, number>> = {
  jakarta: { 'with-driver': 175_000, 'with-delivery': 60_000 },
  bali: { 'with-driver': 150_000, 'with-delivery': 45_000 },
};

const NAMES = { 'with-driver': 'Driver', 'with-delivery': 'Car delivery' } as const;

/** The app shows this beside a delivery's sum for all days. Drivers are paid by the hour. */
const DESCRIPTION = 'For the whole trip';

const isSlug = (slug: string): slug is Slug => Object.hasOwn(NAMES, slug);

type Price = AddOnPolicy & { name: (typeof NAMES)[Slug]; description?: typeof DESCRIPTION };

/** What 12 hours of a driver, or a day's delivery, cost in an area; undefined where there are none. */
export function addOnPrice(slug: string, geofenceId: Id | undefined): Price | undefined {
  const area = cities.find(({ id }) => String(id) === String(geofenceId));
  const prices = PRICES[area?.slug ?? ''];
  if (!area || !prices || !isSlug(slug)) return undefined;
  const [name, basePrice] = [NAMES[slug], prices[slug]];
  const description = slug === 'with-delivery' ? DESCRIPTION : undefined;
  return { basePrice, geofenceId: area.id, currency: 'idr', name, description };
}
