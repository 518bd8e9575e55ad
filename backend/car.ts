import type {
  CarModel,
  CountryCode,
  HostListing,
  Listing,
  ListingLocation,
  PricingPolicy,
} from 'App/services/records';
import { type Member, publicUser } from './member';
import type { World } from './server/world';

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

/** Longer stays cost less a day, and some cars can be had for half a day. */
const LONG_STAYS: PricingPolicy[] = [
  { unit: 'days', duration: 7, value: 75 },
  { unit: 'days', duration: 30, value: 45 },
];
const HALF_DAY: Record<CountryCode, PricingPolicy> = {
  MY: { unit: 'hours', duration: 12, value: 58 },
  ID: { unit: 'hours', duration: 12, value: 60 },
};

export const discountsOf = ({ pricing, tags, country }: ListedCar): PricingPolicy[] => [
  ...(pricing.weeklyMonthlyPricing ? LONG_STAYS : []),
  ...(tags.includes('12-hour') ? [HALF_DAY[country]] : []),
];

/** Some 600 metres aside: the circle that guests see on the map still holds the car, and does not point at it. */
const ASIDE = { latitude: 0.0045, longitude: -0.0035 };

/** A host may hide where exactly the car stands, and tells its guests in person. */
function shownLocation(location: HostListing['location'] = {}): ListingLocation {
  if (!location.disableLocation) return { ...location };
  const { addressLine2, stateRegionProvince, latitude = 0, longitude = 0 } = location;
  return {
    ...{ addressLine2, stateRegionProvince, disableLocation: true },
    latitude: latitude + ASIDE.latitude,
    longitude: longitude + ASIDE.longitude,
  };
}

/** Where an odd or an even number decides on which days a car may drive. */
function numberPlate({ country, registrationNo = '' }: Car): Listing['number_plate'] {
  const no = /\d+/.exec(registrationNo)?.[0];
  return country === 'ID' && no ? { no, isEven: Number(no) % 2 === 0 } : undefined;
}

/** The car as guests see it: nothing of its papers or its host's private details. */
export function listingRecord(car: ListedCar): Listing {
  const { uuid, url, model, featuredMedia, listingMedia, description, ratings, reviews } = car;
  const { isInstant, allowDelivery, allowDriver, allowBookingWithoutDriver, korviShield } = car;
  const { weeklyMonthlyPricing, ...pricing } = car.pricing;
  return {
    ...{ uuid, url, model, featuredMedia, listingMedia, description, location: shownLocation(car.location) },
    ...{ isInstant, allowDelivery, allowDriver, allowBookingWithoutDriver, korviShield },
    ...{ ratings, reviews, tags: car.tags, features: car.featuresList, availability: car.availability },
    pricing: { ...pricing, list: discountsOf(car) },
    number_plate: numberPlate(car),
    user: publicUser(car.host),
  };
}

/** What a card in a list shows: visitors wait for these on their first page. */
export function cardRecord(car: ListedCar) {
  const { listingMedia, features, availability, description, ...card } = listingRecord(car);
  return card;
}

/** With the member's own mark on it: `cars.map(listingFor(me))`. */
export const listingFor =
  ({ bookmarks }: Member) =>
  (car: ListedCar): Listing => ({ ...listingRecord(car), bookmark: bookmarks.includes(car.uuid) });

export const bookmarkedCars = ({ cars }: World, me: Member): Listing[] =>
  cars
    .filter(isListed)
    .filter(({ uuid }) => me.bookmarks.includes(uuid))
    .map(listingFor(me));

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
  return [...cars].sort((a, b) => distance(a) - distance(b));
}
