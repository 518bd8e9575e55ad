/*
 * Answers what the app asks at start: its settings and the current translations. The settings
 * combine fixed lists with values taken from other modules, and the cities are counted afresh for
 * each call, so the numbers follow the listed cars. The translations come in two steps: the first
 * answer gives the latest version and the address of its table, the second the table itself.
 */
import { shipped } from 'App/base/translations/shipped';
import type { AppSettings, City } from 'App/services/records';
import { open, visitor } from 'backend/base/route';
import type { World } from 'backend/base/world';
import { listedCars } from 'backend/car/cars';
import { brands, features } from 'backend/car/features';
import { COUNTRY_NAMES, cities } from 'backend/place/cities';
import { BUFFER_MINUTES } from 'backend/rentals/availability';
import { version } from '../../package.json';

const insurancePackages: AppSettings['insurancePackages'] = [
  { slug: 'basic-protection', name: 'No Insurance', description: 'Basic Protection' },
  { slug: 'gold-plan', name: 'Gold Plan' },
  { slug: 'silver-plan', name: 'Silver Plan' },
  { slug: 'purple-plan', name: 'Purple Plan' },
];

const banksList: AppSettings['banksList'] = [
  { code: 'MBBEMYKL', name: 'Maybank', payout: true },
  { code: 'CIBBMYKL', name: 'CIMB Bank', payout: true },
  { code: 'BCA', name: 'BCA', payout: true },
  { code: 'MANDIRI', name: 'Mandiri', payout: true },
];

function cityRecords(world: World): City[] {
  // Fetched once and reused for each city in the count below.
  const listed = listedCars(world);
  // The centre is dropped, and the country code is replaced by its name, so 'MY' goes out as
  // 'Malaysia'.
  return cities.map(({ centre, country, ...city }) => ({
    ...city,
    country: COUNTRY_NAMES[country],
    available_listings: listed.filter((car) => car.city === city.slug).length,
  }));
}

/**
 * The minimum and the latest app version are both the version in package.json, so raising that
 * raises the two together.
 */
const appSettings = (world: World): AppSettings => ({
  brands,
  features,
  insurancePackages,
  banksList,
  cities: cityRecords(world),
  bookingBufferMinutes: BUFFER_MINUTES,
  bookingTimePicker: { start: '6:00am', end: '11:30pm' },
  minimumAppVersion: version,
  latestAppVersion: version,
  specialToggles: [{ slug: 'christmas-bundle', status: 'inactive' }],
});

/**
 * Both translation routes read this one version, so the address given out and the table served
 * agree.
 */
const { latestVersion, translatable } = shipped;

/** What the app asks for when it starts: its settings, and whether there are newer texts than its own. */
export const startRoutes = [
  visitor('getSettings', 'GET', '/core/v1/app-settings', ({ world }) => appSettings(world)),
  open('GET', '/translations/app', ({ origin }) => ({
    latestVersion,
    url: `${origin}/translations/tables/${latestVersion}.json`,
  })),
  open('GET', '/translations/tables/:name', () => ({ latestVersion, translatable })),
];
