import { fusedLastLocation, hasGoogleServices, hasHuaweiServices } from 'App/platform/huawei';
import type { LatLng } from 'App/platform/huawei/types';
import { currentPosition, lastKnownPosition } from 'App/platform/location';
import type { Position } from 'App/services/records';

/** Whether the phone has Huawei's services and not Google's. */
export async function isHMSAvailable(): Promise<boolean> {
  try {
    return (await hasHuaweiServices()) && !(await hasGoogleServices());
  } catch (error) {
    console.log('The device did not name its services:', error);
    return false;
  }
}

export const positionAt = ({ latitude, longitude }: LatLng): Position => ({ lat: latitude, lng: longitude });

/** Where the device is, or null when it has no position. Rejects with the location service's error. */
export async function getUserLocation(): Promise<Position | null> {
  if (await isHMSAvailable()) {
    const last = await fusedLastLocation();
    return last && positionAt(last);
  }
  const found = await currentPosition('balanced').catch(() => lastKnownPosition());
  return found && positionAt(found.coords);
}
