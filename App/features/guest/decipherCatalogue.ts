import { list, readAs } from 'App/base/shape';
import { decipher } from 'App/platform/cipher';
import { Listing } from 'App/services/records';

/** Reads the list of cars that the service sends to guests. Rejects if the passphrase is wrong or the text holds no list. */
export async function decipherCatalogue(text: string, passphrase: string): Promise<Listing[]> {
  const cars = readAs(list(Listing), JSON.parse(await decipher(text, passphrase)));
  if (!cars.ok) throw new Error('The catalogue is no list');
  return cars.data;
}
