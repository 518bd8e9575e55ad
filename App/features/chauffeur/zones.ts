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

/** The place with the area that serves it, or null when no driver goes there. */
export async function findServedAddress(place: Partial<Place>): Promise<WheelMateAddress | null> {
  const { geo } = place;
  const [lng, lat] = geo?.coordinates ?? [];
  const { geofenceID } = await findServedZone({ lat, lng });
  return geo && geofenceID !== null ? { ...place, geo, geofenceID } : null;
}

/** A driver goes from one place to another only within one area. */
export const isSameZone = (one: { geofenceID?: Id | null }, other: { geofenceID?: Id | null }) =>
  String(one.geofenceID) === String(other.geofenceID);
