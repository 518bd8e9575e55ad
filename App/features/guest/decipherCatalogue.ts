import { decipher } from 'App/platform/cipher';
import type { Listing } from 'App/services/records';

/** Rejects when the text is no catalogue, or was enciphered with another passphrase. */
export async function decipherCatalogue(text: string, passphrase: string): Promise<Listing[]> {
  const cars: unknown = JSON.parse(await decipher(text, passphrase));
  if (!Array.isArray(cars)) throw new Error('The catalogue is no list');
  return cars;
}
