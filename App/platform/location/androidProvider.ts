import Geolocation, { type GeolocationOptions } from '@react-native-community/geolocation';
import type { DevicePosition } from './types';

// The provider of Android itself: the other one belongs to the Google services.
Geolocation.setRNConfiguration({ skipPermissionRequests: true, locationProvider: 'android' });

/** Without `maximumAge` this answers with the last position that any app has asked for, even if it is weeks old. */
export function androidPosition(options: GeolocationOptions): Promise<DevicePosition> {
  return new Promise((resolve, reject) => {
    Geolocation.getCurrentPosition(resolve, ({ message }) => reject(new Error(message)), options);
  });
}

/** Searches anew, unless the last position is at most a minute old. Gives up after 15 s. */
export const freshPosition = (accuracy: 'balanced' | 'high'): Promise<DevicePosition> =>
  androidPosition({ enableHighAccuracy: accuracy === 'high', maximumAge: 60_000, timeout: 15_000 });

/** Answers with the number that `stopWatching` takes. */
export const watchPosition = (listener: (position: DevicePosition) => void): number =>
  Geolocation.watchPosition(listener, ({ message }) => console.log('No position:', message), {
    enableHighAccuracy: true,
  });

export const stopWatching = (watch: number): void => Geolocation.clearWatch(watch);
