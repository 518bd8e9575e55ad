import { storage } from 'App/platform/storage';
import type { CountryCode } from './records';

const KEY = '@countryCode';

export const isServed = (code: string | null | undefined): code is CountryCode =>
  code === 'MY' || code === 'ID';

/** The country in which the app was used the last time. */
export async function lastCountry(): Promise<CountryCode | null> {
  const stored = await storage.get(KEY);
  return isServed(stored) ? stored : null;
}

export const storeLastCountry = (code: CountryCode) => storage.set(KEY, code);
