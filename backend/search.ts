/*
 * Finds the cars that answer a search and cuts long results into pages. The query is checked
 * against two tables, one of yes-or-no flags and one of single values, and against the lists of
 * types and brands; a car has to pass them all. carsFor then drops the cars that cannot be asked
 * for in the wanted period and sorts the rest by distance. Empty parameters never narrow the
 * result.
 */
import { canBeAskedFor, periodOf } from './availability';
import { isListed, type ListedCar, sortedFrom } from './car';
import { features, slugOf } from './data/features';
import type { Call } from './server/route';

/**
 * The slugs of all motorbike types, against which the vehicleType choice checks a car's model.
 */
const motorbikes = new Set(
  features.filter(({ featureType }) => featureType === 'motorbike-type').map(({ slug }) => slug),
);

/** They narrow the search only while they are "true". */
const FLAGS: Record<string, (car: ListedCar) => unknown> = {
  isInstant: ({ isInstant }) => isInstant,
  isFireDeal: ({ tags }) => tags.includes('fire-deal'),
  isKorviShield: ({ korviShield }) => korviShield,
  // Anchored at both ends, so only the two exact slugs count.
  isHybridElectric: ({ features }) => features.some((slug) => /^fuel-(hybrid|electric)$/.test(slug)),
  allowDelivery: ({ allowDelivery }) => allowDelivery,
  allowDriver: ({ allowDriver }) => allowDriver,
  allowBookingWithoutDriver: ({ allowBookingWithoutDriver }) => allowBookingWithoutDriver,
  isNew: ({ tags }) => tags.includes('new'),
  isLongTermBooking: ({ pricing }) => pricing.weeklyMonthlyPricing,
};

/**
 * The price the guest sees: a car at 160 reduced to 140 is filtered by 140. A reduced price of 0
 * counts as none.
 */
const priceOf = ({ pricing }: ListedCar) => pricing.slashedPrice || pricing.basePrice;
/**
 * The last digit decides: "WXK 1037" is odd. Without any digit the number is NaN, which also ends
 * up as odd.
 */
const parityOf = ({ registrationNo = '' }: ListedCar) =>
  Number(registrationNo.match(/\d/g)?.at(-1)) % 2 === 0 ? 'even' : 'odd';

/** One value each; an empty one is no wish. */
const CHOICES: Record<string, (car: ListedCar, wanted: string) => boolean> = {
  city: ({ city }, wanted) => city === wanted,
  // Both price limits include the limit itself. Text that is no number becomes NaN and matches no
  // car.
  minPrice: (car, wanted) => priceOf(car) >= Number(wanted),
  // "1500+" has no upper end.
  maxPrice: (car, wanted) => wanted.endsWith('+') || priceOf(car) <= Number(wanted),
  transmission: ({ features }, wanted) => features.includes(wanted),
  // Compares two truths: "motorbike" keeps the motorbikes, any other value keeps everything else.
  vehicleType: ({ model }, wanted) => motorbikes.has(model.type ?? '') === (wanted === 'motorbike'),
  categorizeRegistrationNo: (car, wanted) => parityOf(car) === wanted,
};

/** `brands=a&brands=b`, and `brands[]=a` as well. */
const listed = (query: Call['query'], name: string) =>
  [query[name], query[`${name}[]`]].flat().flatMap((value) => value || []);

/**
 * Conditions add up, but within types or brands one match is enough. An empty list places no
 * condition.
 */
function fits(car: ListedCar, query: Call['query']): boolean {
  const types = listed(query, 'modelTypes');
  const brands = listed(query, 'brands');
  const { type = '', brand } = car.model;
  return (
    Object.entries(FLAGS).every(([name, has]) => query[name] !== 'true' || has(car)) &&
    Object.entries(CHOICES).every(([name, is]) => !query[name] || is(car, query[name])) &&
    // Searches say "ev-bike", cars "ev-bikes".
    (types.length === 0 || types.some((wanted) => type.startsWith(wanted))) &&
    (brands.length === 0 || brands.includes(brand.slug ?? slugOf(brand.name)))
  );
}

/**
 * Number('') would be 0, a real place on the map, so a missing or empty value becomes NaN instead.
 */
const degrees = (value: string | undefined) => (value ? Number(value) : Number.NaN);

/** The country's cars that the query asks for, the nearest first when it says where the caller is. */
export function carsFor({ world, country, query }: Call): ListedCar[] {
  // Availability is checked only if the two dates yield a period.
  const period = periodOf(query.startDate, query.endDate);
  const cars = world.cars
    .filter(isListed)
    .filter((car) => car.country === country && fits(car, query))
    .filter((car) => !period || canBeAskedFor(world, car, period));
  return sortedFrom(cars, degrees(query.lat), degrees(query.lng));
}

const ON_A_PAGE = 10;

export function pageOf<T>(rows: T[], asked: string | undefined, size = ON_A_PAGE) {
  // Missing, zero, negative or unreadable pages become 1, and "2.7" becomes 2.
  const currentPage = Math.max(1, Math.floor(Number(asked)) || 1);
  // With 25 rows and ten on a page, page 3 starts at row 20 and holds five. A page past the end is
  // empty, and lastPage is 1 even without rows.
  const start = (currentPage - 1) * size;
  return {
    data: rows.slice(start, start + size),
    ...{ total: rows.length, currentPage, lastPage: Math.max(1, Math.ceil(rows.length / size)) },
  };
}
