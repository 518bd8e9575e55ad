import { t } from 'App/base/translations/Translator';
import { api } from 'App/services/api';
import type { Id, Place } from 'App/services/records';
import type { WheelMateAddress, Zone } from 'App/services/records/chauffeur';
import { showFlashMessage } from 'App/ui/windows/flashMessage';

const isServed = ({ category }: Zone) => category.includes('vosk');

/** The area whose drivers serve a point; null when none does, undefined when that can't be found out now. */
async function findServedZone([lng, lat]: readonly number[]): Promise<Id | null | undefined> {
  if (!lat || !lng) return null;
  const answer = await api.getGeofence(lat, lng);
  return answer.ok ? (answer.data.data.find(isServed)?.id ?? null) : undefined;
}

interface Zoned {
  geofenceID?: Id | null;
}

/** A driver goes from one place to another only within one area. */
export const isSameZone = ({ geofenceID }: Zoned, other: Zoned) =>
  Boolean(geofenceID) && String(geofenceID) === String(other.geofenceID);

/**
 * The place as one end of a trip; null when no driver goes there, or none from the other end. Undefined when that can't be
 * found out now, which the member is told.
 */
export async function findTripEnd(place: Partial<Place>, otherEnd?: Zoned) {
  const { geo } = place;
  const geofenceID = await findServedZone(geo?.coordinates ?? []);
  if (geofenceID === undefined) showFlashMessage(t('network_error'), 'danger');
  if (!geo || !geofenceID) return geofenceID === undefined ? undefined : null;
  const address: WheelMateAddress = { ...place, geo, geofenceID };
  return !otherEnd || isSameZone(otherEnd, address) ? address : null;
}
