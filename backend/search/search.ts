import { periodOf } from 'backend/base/clock';
import type { Call } from 'backend/base/route';
import { type ListedCar, listedCars } from 'backend/car/cars';
import { features, slugOf } from 'backend/car/features';
import { kilometresBetween } from 'backend/place/cities';
import { canBeAskedFor } from 'backend/rentals/availability';

const motorbikes = new Set(
  features.filter(({ featureType }) => featureType === 'motorbike-type').map(({ slug }) => slug),
);

/** Filters that are on or off: any other value than "true" is off. */
const FLAGS: Record<string, (car: ListedCar) => unknown> = {
  isInstant: ({ isInstant }) => isInstant,
  isFireDeal: ({ tags }) => tags.includes('fire-deal'),
  isKorviShield: ({ korviShield }) => korviShield,
  isHybridElectric: ({ features }) => features.some((slug) => /^fuel-(hybrid|electric)$/.test(slug)),
  allowDelivery: ({ allowDelivery }) => allowDelivery,
  allowDriver: ({ allowDriver }) => allowDriver,
  allowBookingWithoutDriver: ({ allowBookingWithoutDriver }) => allowBookingWithoutDriver,
  isNew: ({ tags }) => tags.includes('new'),
  isLongTermBooking: ({ pricing }) => pricing.weeklyMonthlyPricing,
};

const priceOf = ({ pricing }: ListedCar) => pricing.slashedPrice || pricing.basePrice;
const parityOf = ({ registrationNo = '' }: ListedCar) =>
  Number(registrationNo.match(/\d/g)?.at(-1)) % 2 === 0 ? 'even' : 'odd';

/** Filters with one value each. An empty value is no filter. */
const CHOICES: Record<string, (car: ListedCar, wanted: string) => boolean> = {
  city: ({ city }, wanted) => city === wanted,
  minPrice: (car, wanted) => priceOf(car) >= Number(wanted),
  // "1500+" means 1500 or more.
  maxPrice: (car, wanted) => wanted.endsWith('+') || priceOf(car) <= Number(wanted),
  transmission: ({ features }, wanted) => features.includes(wanted),
  vehicleType: ({ model }, wanted) => motorbikes.has(model.type ?? '') === (wanted === 'motorbike'),
  categorizeRegistrationNo: (car, wanted) => parityOf(car) === wanted,
};

/** `brands=a&brands=b`, and `brands[]=a` as well. */
const listed = (query: Call['query'], name: string) =>
  [query[name], query[`${name}[]`]].flat().flatMap((value) => value || []);

function fits(car: ListedCar, query: Call['query']): boolean {
  const types = listed(query, 'modelTypes');
  const brands = listed(query, 'brands');
  const { type = '', brand } = car.model;
  return (
    Object.entries(FLAGS).every(([name, has]) => query[name] !== 'true' || has(car)) &&
    Object.entries(CHOICES).every(([name, is]) => !query[name] || is(car, query[name])) &&
    // The app asks for "ev-bike", and cars have the type "ev-bikes".
    (types.length === 0 || types.some((wanted) => type.startsWith(wanted))) &&
    (brands.length === 0 || brands.includes(brand.slug ?? slugOf(brand.name)))
  );
}

const degrees = (value: string | undefined) => (value ? Number(value) : Number.NaN);

/** How many kilometres a car is from the place of the search; NaN for a search without a place. */
function distanceFrom({ lat, lng }: Call['query']) {
  const place = [degrees(lng), degrees(lat)] as const;
  return ({ location }: ListedCar) =>
    location?.latitude && location.longitude
      ? kilometresBetween(place, [location.longitude, location.latitude])
      : Number.POSITIVE_INFINITY;
}

/** The nearest car first. Without a position the order stays as it is. */
function sortedFrom(cars: ListedCar[], query: Call['query']): ListedCar[] {
  if (!query.lat || !query.lng) return cars;
  const distance = distanceFrom(query);
  return [...cars].sort((a, b) => distance(a) - distance(b));
}

/** The cars of the caller's country that pass the filters of the query. */
export function carsFor({ world, country, query }: Call): ListedCar[] {
  const period = periodOf(query.startDate, query.endDate);
  const cars = listedCars(world)
    .filter((car) => car.country === country && fits(car, query))
    .filter((car) => !period || canBeAskedFor(world, car, period));
  return sortedFrom(cars, query);
}

/** Kilometres. */
const FAR = 100;

/** As `carsFor`, without those far away. They stay where no car is nearer: people also try the app from abroad. */
export function carsNear(call: Call): ListedCar[] {
  const { city, lat, lng } = call.query;
  const distance = distanceFrom(call.query);
  const isNear = (car: ListedCar) => distance(car) <= FAR;
  const [nearest] = carsFor({ ...call, query: { city, lat, lng } });
  const cars = carsFor(call);
  return nearest && isNear(nearest) ? cars.filter(isNear) : cars;
}
