import { devicePosition } from 'App/context/location';
import type { Place } from 'App/services/records';

/** The place where the device is, or the translation key of why it can't be told. */
export async function currentPlace(): Promise<Place | string> {
  const found = await devicePosition();
  if (typeof found === 'string') return found;
  return { name: 'Current location', geo: { type: 'Point', coordinates: [found.lng, found.lat] } };
}
