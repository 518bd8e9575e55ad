import type {
  CarModel,
  CountryCode,
  HostListing,
  Id,
  Listing,
  ListingLocation,
  PricingPolicy,
  RatingSummary,
  Review,
} from 'App/services/records';
import { found } from 'backend/base/refusal';
import { stateOf, type World } from 'backend/base/world';
import { type Member, publicUser } from 'backend/person/members';

/** A listing as the operator keeps it. */
export interface Car extends HostListing {
  host: Member;
  country: CountryCode;
  /** Slug of the city. */
  city?: string;
  /** The payment method from which the deposit for a tracker is still to be taken. */
  depositFrom?: Id;
  /** When the host has taken the listing down. Bookings still show it. */
  deletedAt?: string;
}

/** A car that guests can find. */
export type ListedCar = Car & {
  model: CarModel;
  pricing: NonNullable<HostListing['pricing']> & { basePrice: number; currency: string };
};

export const cars = stateOf((): Car[] => []);

const isListed = (car: Car): car is ListedCar =>
  car.status === 'approved' && Boolean(car.model && car.pricing?.basePrice);

export const listedCars = (world: World): ListedCar[] => cars(world).filter(isListed);

export const listedCar = (world: World, uuid: unknown): ListedCar =>
  found(
    listedCars(world).find((car) => car.uuid === uuid),
    'Car',
  );

/** Longer stays cost less a day, and some cars can be had for half a day. */
export const LONG_STAYS: PricingPolicy[] = [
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

/** Some 600 metres. The map shows guests a circle: the car is still in it, but not at its centre. */
const ASIDE = { latitude: 0.0045, longitude: -0.0035 };

/** A host may hide where exactly the car stands, and tell guests in person. */
function shownLocation(location: HostListing['location'] = {}): ListingLocation {
  if (!location.disableLocation) return { ...location };
  const { addressLine2, stateRegionProvince, latitude = 0, longitude = 0 } = location;
  return {
    addressLine2,
    stateRegionProvince,
    disableLocation: true,
    latitude: latitude + ASIDE.latitude,
    longitude: longitude + ASIDE.longitude,
  };
}

/** In Indonesia, odd and even numbers may drive on different days. */
function numberPlate({ country, registrationNo = '' }: Car): Listing['number_plate'] {
  const no = /\d+/.exec(registrationNo)?.[0];
  return country === 'ID' && no ? { no, isEven: Number(no) % 2 === 0 } : undefined;
}

/** The average of the stars that were given: a review may have none. Without reviews there is nothing to show. */
export function ratingsOf(reviews: readonly Review[]): RatingSummary | undefined {
  if (reviews.length === 0) return undefined;
  const stars = reviews.flatMap(({ rating }) => rating || []);
  const sum = stars.reduce((all, one) => all + one, 0);
  return { count: reviews.length, average: sum / (stars.length || 1) };
}

/** The car as guests see it: nothing of its papers or its host's private details. */
export function listingRecord(car: ListedCar): Listing {
  const { uuid, url, model, featuredMedia, listingMedia, description, reviews } = car;
  const { isInstant, allowDelivery, allowDriver, allowBookingWithoutDriver, korviShield } = car;
  const { weeklyMonthlyPricing, ...pricing } = car.pricing;
  return {
    uuid,
    url,
    model,
    featuredMedia,
    listingMedia,
    description,
    location: shownLocation(car.location),
    isInstant,
    allowDelivery,
    allowDriver,
    allowBookingWithoutDriver,
    korviShield,
    ratings: ratingsOf(reviews),
    reviews,
    tags: car.tags,
    features: car.featuresList,
    availability: car.availability,
    pricing: { ...pricing, list: discountsOf(car) },
    number_plate: numberPlate(car),
    user: publicUser(car.host),
  };
}

/** As much of a car as its card in a list shows. Visitors load all of these before they see their first page. */
export function cardRecord(car: ListedCar) {
  const { listingMedia, features, availability, description, reviews, ...card } = listingRecord(car);
  return card;
}

/** A car as this member sees it, with their bookmark: `cars.map(listingFor(me))`. */
export const listingFor =
  ({ bookmarks }: Member) =>
  (car: ListedCar): Listing => ({ ...listingRecord(car), bookmark: bookmarks.includes(car.uuid) });

export const bookmarkedCars = (world: World, me: Member): Listing[] =>
  listedCars(world)
    .filter(({ uuid }) => me.bookmarks.includes(uuid))
    .map(listingFor(me));
