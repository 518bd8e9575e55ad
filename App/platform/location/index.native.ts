import { ActivityAction, startActivityAsync } from 'expo-intent-launcher';
import * as Location from 'expo-location';
import { AppState, Platform } from 'react-native';
import { hasGms } from 'react-native-device-info';
import { androidPosition, freshPosition } from './androidProvider';
import type { LocationPort } from './types';

const ACCURACY = { balanced: Location.Accuracy.Balanced, high: Location.Accuracy.High };
const LAST_KNOWN = { maximumAge: 5000, timeout: 15_000, enableHighAccuracy: true };

/** Expo's positions come from the Google services on Android. */
const needsOwnProvider = async () => Platform.OS === 'android' && !(await hasGms());

async function expoPosition(accuracy: keyof typeof ACCURACY) {
  const { networkAvailable } = await Location.getProviderStatusAsync();
  return Location.getCurrentPositionAsync({
    // On an Android that may not use Wi-Fi and cell towers to find itself, only a search with high accuracy asks the satellites.
    accuracy: networkAvailable === false ? ACCURACY.high : ACCURACY[accuracy],
    // Such a phone would ask the member to allow Wi-Fi and cell towers. To answer means leaving the app and coming back, which
    // starts the next search: whoever said no would be asked again without end.
    mayShowUserSettingsDialog: false,
  });
}

const port: LocationPort = {
  isLocationGranted: async () => (await Location.getForegroundPermissionsAsync()).granted,
  requestLocation: async () => {
    const { granted, canAskAgain } = await Location.requestForegroundPermissionsAsync();
    if (granted) return 'granted';
    return canAskAgain ? 'denied' : 'never_ask_again';
  },
  areLocationServicesOn: Location.hasServicesEnabledAsync,
  currentPosition: async (accuracy) =>
    (await needsOwnProvider()) ? freshPosition(accuracy) : expoPosition(accuracy),
  lastKnownPosition: async () =>
    (await needsOwnProvider())
      ? androidPosition(LAST_KNOWN)
      : Location.getLastKnownPositionAsync({ maxAge: LAST_KNOWN.maximumAge }),
  // The switch lies in the system's drawer or settings: the app regains the focus right after it was used.
  onLocationSwitch: (listener) => {
    let known = Location.hasServicesEnabledAsync();
    const subscription = AppState.addEventListener('focus', async () => {
      const before = known;
      known = Location.hasServicesEnabledAsync();
      const enabled = await known;
      if (enabled !== (await before)) listener(enabled);
    });
    return () => subscription.remove();
  },
  openLocationSettings: async () => {
    await startActivityAsync(ActivityAction.LOCATION_SOURCE_SETTINGS);
  },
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
