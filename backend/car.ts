import type { CarModel, CountryCode, HostListing, Listing, PricingPolicy } from 'App/services/records';
import { type Member, publicUser } from './member';

/** A listing as the operator keeps it. */
export interface Car extends HostListing {
  host: Member;
  country: CountryCode;
  /** Slug of the city. */
  city?: string;
}

/** A car that guests can find. */
export type ListedCar = Car & {
  model: CarModel;
  pricing: NonNullable<HostListing['pricing']> & { basePrice: number; currency: string };
};

export const isListed = (car: Car): car is ListedCar =>
  car.status === 'approved' && Boolean(car.model && car.pricing?.basePrice);

/** Longer stays cost less a day. */
const LONG_STAYS: PricingPolicy[] = [
  { unit: 'days', duration: 7, value: 75 },
  { unit: 'days', duration: 30, value: 45 },
];

/** The car as guests see it: nothing of its papers, its number plate or its host's private details. */
export function listingRecord(car: ListedCar): Listing {
  const { uuid, url, model, featuredMedia, listingMedia, description, location, ratings, reviews } = car;
  const { isInstant, allowDelivery, allowDriver, allowBookingWithoutDriver, korviShield } = car;
  const { weeklyMonthlyPricing, ...pricing } = car.pricing;
  return {
    ...{ uuid, url, model, featuredMedia, listingMedia, description, location: { ...location } },
    ...{ isInstant, allowDelivery, allowDriver, allowBookingWithoutDriver, korviShield },
    ...{ ratings, reviews, tags: car.tags, features: car.featuresList, availability: car.availability },
    pricing: { ...pricing, list: weeklyMonthlyPricing ? LONG_STAYS : [] },
    user: publicUser(car.host),
  };
}

const KM_A_DEGREE = 111;

/** Roughly, which is enough within a city. */
export function kilometresBetween(
  from: readonly [lng: number, lat: number],
  to: readonly [number, number],
): number {
  const eastwards = (to[0] - from[0]) * Math.cos((from[1] * Math.PI) / 180);
  return Math.hypot(eastwards, to[1] - from[1]) * KM_A_DEGREE;
}

/** The nearest first; without a position, as they are. */
export function sortedFrom(cars: ListedCar[], lat: number, lng: number): ListedCar[] {
  if (Number.isNaN(lat) || Number.isNaN(lng)) return cars;
  const distance = ({ location }: Car) =>
    location?.latitude && location.longitude
      ? kilometresBetween([lng, lat], [location.longitude, location.latitude])
      : Number.POSITIVE_INFINITY;
  return cars.toSorted((a, b) => distance(a) - distance(b));
}
