import { whenInFront } from 'App/platform/appState';
import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { Settings } from 'react-native-fbsdk-next';
import type { TrackingPort } from './types';

const port: TrackingPort = {
  askForTracking: async () => {
    // iPhones don't show the question while the app is in the background, or another question is open.
    await whenInFront();
    const { granted } = await requestTrackingPermissionsAsync();
    // The attribution service reads the answer from the system by itself.
    await Settings.setAdvertiserTrackingEnabled(granted);
    return granted;
  },
};

export const { askForTracking } = port;
