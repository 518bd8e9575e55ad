import type { City, CountryCode } from 'App/services/records';

const SHOWN = 6;
const NAMES: Record<CountryCode, City['country']> = { MY: 'Malaysia', ID: 'Indonesia' };

/** The cities of a country with the most cars, the fullest first. */
export const topCities = (cities: readonly City[] = [], country: CountryCode | undefined): City[] =>
  cities
    .filter((city) => country && city.country === NAMES[country])
    .sort((a, b) => b.available_listings - a.available_listings)
    .slice(0, SHOWN);
