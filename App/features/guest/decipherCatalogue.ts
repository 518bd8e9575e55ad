import { decipher } from 'App/platform/cipher';
import type { Listing } from 'App/services/records';

/** Throws when the text is no catalogue, or was enciphered with another passphrase. */
export function decipherCatalogue(text: string, passphrase: string): Listing[] {
  const cars: unknown = JSON.parse(decipher(text, passphrase));
  if (!Array.isArray(cars)) throw new Error('The catalogue is no list');
  return cars;
}
