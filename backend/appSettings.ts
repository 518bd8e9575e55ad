import type { AppSettings, City } from 'App/services/records';
import { version } from '../package.json';
import { isListed } from './car';
import { COUNTRY_NAMES, cities } from './data/cities';
import { brands, features, insurancePackages } from './data/features';
import type { World } from './server/world';

const banksList: AppSettings['banksList'] = [
  { code: 'MBBEMYKL', name: 'Maybank', payout: true },
  { code: 'CIBBMYKL', name: 'CIMB Bank', payout: true },
  { code: 'BCA', name: 'BCA', payout: true },
  { code: 'MANDIRI', name: 'Mandiri', payout: true },
];

function cityRecords({ cars }: World): City[] {
  const listed = cars.filter(isListed);
  return cities.map(({ centre, country, ...city }) => ({
    ...city,
    country: COUNTRY_NAMES[country],
    available_listings: listed.filter((car) => car.city === city.slug).length,
  }));
}

export const appSettings = (world: World): AppSettings => ({
  ...{ brands, features, insurancePackages, banksList },
  cities: cityRecords(world),
  bookingBufferMinutes: 180,
  bookingTimePicker: { start: '6:00am', end: '11:30pm' },
  minimumAppVersion: version,
  latestAppVersion: version,
  specialToggles: [{ slug: 'christmas-bundle', status: 'inactive' }],
  ...world.settings,
});
