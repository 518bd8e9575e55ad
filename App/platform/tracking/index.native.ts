import { appPhase, onAppPhase } from 'App/platform/appState';
import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { Settings } from 'react-native-fbsdk-next';
import type { TrackingPort } from './types';

/** iPhones don't show the question while the app is in the background, or another question is open. */
const waitForView = () =>
  new Promise<void>((resolve) => {
    if (appPhase() === 'active') return resolve();
    const stop = onAppPhase((phase) => {
      if (phase !== 'active') return;
      stop();
      resolve();
    });
  });

const port: TrackingPort = {
  askForTracking: async () => {
    await waitForView();
    const { granted } = await requestTrackingPermissionsAsync();
    // The attribution service reads the answer from the system by itself.
    await Settings.setAdvertiserTrackingEnabled(granted);
    return granted;
  },
};

export const { askForTracking } = port;
