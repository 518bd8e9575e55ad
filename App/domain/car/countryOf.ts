import type { CountryCode } from 'App/services/records';

/** The country of a car, by the money of its price: the car's record names no country. */
export const countryOf = ({ currency }: { currency?: string }): CountryCode =>
  currency === 'idr' ? 'ID' : 'MY';
