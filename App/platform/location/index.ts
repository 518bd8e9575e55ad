import { listen, readAnswer, recordCall, setAnswer } from 'App/platform/standIn';
import type { DevicePosition, LocationPort } from './types';

// Before the app's own listeners, which read the new answer at once.
listen<boolean>('location.switch', (enabled) => setAnswer('locationServices', enabled));

/** The browser asks for its own permission at the first fix. */
function browserPosition(options: PositionOptions): Promise<DevicePosition> {
  return new Promise((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(
      // The browser's own object has getters in place of fields: copied, it would be empty.
      ({ coords: { latitude, longitude, accuracy, altitude, heading, speed } }) =>
        resolve({ coords: { latitude, longitude, accuracy, altitude, heading, speed } }),
      // The code tells a refusal (1) from a device that does not know where it is.
      ({ message, code }) => reject(Object.assign(new Error(message), { code })),
      options,
    );
  });
}

async function position(options: PositionOptions): Promise<DevicePosition | null> {
  const given = readAnswer('position');
  if (given === 'browser') return browserPosition(options);
  if (given === 'error') throw new Error('The position could not be found');
  return given && { coords: { accuracy: 10, altitude: null, heading: null, speed: null, ...given } };
}

const port: LocationPort = {
  isLocationGranted: async () => readAnswer('locationPermission') === 'granted',
  requestLocation: async () => {
    const known = readAnswer('locationPermission');
    if (known !== 'ask') return known;
    const decided = readAnswer('locationRequestAnswer');
    setAnswer('locationPermission', decided);
    recordCall('location', 'requestLocation', decided);
    return decided;
  },
  areLocationServicesOn: async () => readAnswer('locationServices'),
  currentPosition: (accuracy) => position({ enableHighAccuracy: accuracy === 'high', timeout: 15_000 }),
  lastKnownPosition: () => position({ enableHighAccuracy: true, maximumAge: 5000, timeout: 15_000 }),
  onLocationSwitch: (listener) => listen('location.switch', listener),
  openLocationSettings: async () => recordCall('location', 'openLocationSettings'),
};

export const {
  isLocationGranted,
  requestLocation,
  areLocationServicesOn,
  currentPosition,
  lastKnownPosition,
  onLocationSwitch,
  openLocationSettings,
} = port;
