import type { CarModel, CountryCode, HostListing, Listing, ListingPricing } from 'App/services/records';
import { type Member, publicUser } from './member';

/** A listing as the operator keeps it. */
export interface Car extends HostListing {
  host: Member;
  country: CountryCode;
  /** Slug of the city. */
  city?: string;
}

/** A car that guests can find. */
export type ListedCar = Car & { model: CarModel; pricing: ListingPricing };

export const isListed = (car: Car): car is ListedCar =>
  car.status === 'approved' && Boolean(car.model && car.pricing);

/** The car as guests see it: nothing of its papers, its number plate or its host's private details. */
export function listingRecord(car: ListedCar): Listing {
  const { host, country, city, status, registrationNo, bookedDates, comments, bookingCount, ...listing } =
    car;
  return { ...listing, user: publicUser(host) };
}

export function hostListingRecord({ host, country, city, ...listing }: Car): HostListing {
  return { ...listing, user: publicUser(host) };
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
    location?.geo ? kilometresBetween([lng, lat], location.geo.coordinates) : Number.POSITIVE_INFINITY;
  return cars.toSorted((a, b) => distance(a) - distance(b));
}
