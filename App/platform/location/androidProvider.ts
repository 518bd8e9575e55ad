import Geolocation, { type GeolocationOptions } from '@react-native-community/geolocation';
import type { DevicePosition } from './types';

// The provider of Android itself: the other one belongs to the Google services.
Geolocation.setRNConfiguration({ skipPermissionRequests: true, locationProvider: 'android' });

export function androidPosition(options: GeolocationOptions): Promise<DevicePosition> {
  return new Promise((resolve, reject) => {
    Geolocation.getCurrentPosition(resolve, ({ message }) => reject(new Error(message)), options);
  });
}

/** Answers with the number that `stopWatching` takes. */
export const watchPosition = (listener: (position: DevicePosition) => void): number =>
  Geolocation.watchPosition(listener, ({ message }) => console.log('No position:', message), {
    enableHighAccuracy: true,
  });

export const stopWatching = (watch: number): void => Geolocation.clearWatch(watch);
