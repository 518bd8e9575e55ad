import type { AddOnPolicy, CountryCode, Id, InsurancePackage, Position } from 'App/services/records';
import type { Zone } from 'App/services/records/chauffeur';
import { kilometresBetween } from './car';
import { cities } from './data/cities';

/** How far around a city's centre drivers and deliveries go. */
const REACH_KM = 45;

/** The area that a place lies in; nothing outside the areas served. */
export function areaAt({ lat, lng }: Position): Zone | undefined {
  const city = cities.find(({ centre }) => kilometresBetween(centre, [lng, lat]) <= REACH_KM);
  return city && { id: city.id, category: ['korvi', 'vosk'] };
}

type Slug = 'with-driver' | 'with-delivery';

const PRICES: Record<string, Record<Slug, number>> = {
  jakarta: { 'with-driver': 175_000, 'with-delivery': 60_000 },
  bali: { 'with-driver': 150_000, 'with-delivery': 45_000 },
};

const TEXTS = {
  'with-driver': { name: 'Driver', description: 'Up to 12 hours' },
  'with-delivery': { name: 'Car delivery', description: 'For each day' },
} as const;

const isSlug = (slug: string): slug is Slug => Object.hasOwn(TEXTS, slug);

type Price = AddOnPolicy & (typeof TEXTS)[Slug];

/** A driver by the 12 hours, or a delivery by the day. */
export function addOnPrice(slug: string, geofenceId: Id | undefined): Price | undefined {
  const area = cities.find(({ id }) => String(id) === String(geofenceId));
  const prices = PRICES[area?.slug ?? ''];
  if (!area || !prices || !isSlug(slug)) return undefined;
  return { basePrice: prices[slug], geofenceId: area.id, currency: 'idr', ...TEXTS[slug] };
}

/** Indonesia; `serviceCharge` is a share of the trip's price in per cent. */
export const insurancePackages: InsurancePackage[] = [
  {
    ...{ slug: 'gold-plan', name: 'Gold Plan', serviceCharge: 100 },
    description: 'Kerusakan kecil dan besar ditanggung penuh.',
  },
  {
    ...{ slug: 'silver-plan', name: 'Silver Plan', serviceCharge: 40 },
    description: 'Kerusakan kecil dan besar ditanggung sebagian.',
  },
  {
    ...{ slug: 'purple-plan', name: 'Purple Plan', serviceCharge: 20 },
    description: 'Kerusakan besar ditanggung sebagian.',
  },
];

/** Malaysia: what it costs to bring a car, or to fetch it. A discount leaves less to pay. */
export const TRANSPORT_FEE: Partial<Record<CountryCode, { fee: number; discounted?: number }>> = {
  MY: { fee: 25, discounted: 15 },
};
