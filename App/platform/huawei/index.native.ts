import { isLocationGranted } from 'App/platform/location';
import {
  androidPosition,
  freshPosition,
  stopWatching,
  watchPosition,
} from 'App/platform/location/androidProvider';
import { hasGms, hasHms } from 'react-native-device-info';
import { locationError, NO_PERMISSION } from './locationError';
import type { HuaweiPort, LatLng } from './types';

const listeners = new Set<(position: LatLng) => void>();

/**
 * Huawei's location kit is only available from Huawei's own registry. So the app asks Android's own location
 * provider, which needs neither Huawei's services nor Google's.
 */
const port: HuaweiPort = {
  hasHuaweiServices: hasHms,
  hasGoogleServices: hasGms,
  fusedLastLocation: async () => {
    if (!(await isLocationGranted())) throw locationError(NO_PERMISSION);
    // Where no new position is found, such as indoors, an old one is better than none.
    const position = await freshPosition('balanced').catch(() => androidPosition({ timeout: 1000 }));
    return position.coords;
  },
  requestFusedLocation: async () =>
    watchPosition(({ coords }) => {
      for (const listener of listeners) listener(coords);
    }),
  endFusedLocation: async (requestCode) => stopWatching(requestCode),
  onFusedLocation: (listener) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};

export const {
  hasHuaweiServices,
  hasGoogleServices,
  fusedLastLocation,
  requestFusedLocation,
  endFusedLocation,
  onFusedLocation,
} = port;
