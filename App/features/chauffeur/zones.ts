import { api } from 'App/services/api';
import type { Id, Place } from 'App/services/records';
import type { WheelMateAddress, Zone } from 'App/services/records/chauffeur';

const isServed = ({ category }: Zone) => category.includes('vosk');

/** The area whose drivers serve a point; null when none does, or when that can't be found out now. */
export async function findServedZone({ lat, lng }: { lat?: number; lng?: number }): Promise<{
  geofenceID: Id | null;
}> {
  if (!lat || !lng) return { geofenceID: null };
  const answer = await api.getGeofence(lat, lng);
  const zone = answer.ok ? answer.data.data.find(isServed) : undefined;
  return { geofenceID: zone?.id ?? null };
}

interface Zoned {
  geofenceID?: Id | null;
}

/** A driver goes from one place to another only within one area. */
export const isSameZone = ({ geofenceID }: Zoned, other: Zoned) =>
  Boolean(geofenceID) && String(geofenceID) === String(other.geofenceID);

/** The place as one end of a trip; null when no driver goes there, or none goes there from the other end. */
export async function findTripEnd(place: Partial<Place>, otherEnd?: Zoned): Promise<WheelMateAddress | null> {
  const { geo } = place;
  const [lng, lat] = geo?.coordinates ?? [];
  const { geofenceID } = await findServedZone({ lat, lng });
  if (!geo || geofenceID === null) return null;
  return !otherEnd || isSameZone(otherEnd, { geofenceID }) ? { ...place, geo, geofenceID } : null;
}
