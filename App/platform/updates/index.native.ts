/*
 * Fetches updates when watching begins and whenever the app becomes active again, and tells the
 * caller about each one found. A mandatory update also restarts the app at once. Failed checks are
 * only logged, so the next return to the app tries again.
 */
import { checkForUpdateAsync, fetchUpdateAsync, reloadAsync } from 'expo-updates';
import { AppState } from 'react-native';
import type { InstalledUpdate, UpdatesPort } from './types';

/** Fetched updates take effect at the next start by themselves. */
async function fetchUpdate(): Promise<{ id: string; update: InstalledUpdate } | null> {
  const { isAvailable } = await checkForUpdateAsync();
  if (!isAvailable) return null;
  const { manifest } = await fetchUpdateAsync();
  if (!manifest) return null;
  // Not every kind of manifest has `extra`. Without these notes an update counts as optional and
  // has no description.
  const notes = 'extra' in manifest ? manifest.extra?.expoClient?.extra?.update : undefined;
  return {
    id: manifest.id,
    update: { isMandatory: notes?.isMandatory === true, description: notes?.description },
  };
}

const port: UpdatesPort = {
  watchUpdates: (onInstalled) => {
    // The id of the update last passed on, so that finding the same one at a later return doesn't
    // announce it twice.
    let reported: string | undefined;
    const installUpdate = async () => {
      const found = await fetchUpdate();
      if (!found || found.id === reported) return;
      reported = found.id;
      onInstalled(found.update);
      // Comes after `onInstalled`, since the reload ends the running JavaScript.
      if (found.update.isMandatory) await reloadAsync();
    };
    const installQuietly = () =>
      installUpdate().catch((error) => console.log('Looking for an update failed', error));
    void installQuietly();
    const subscription = AppState.addEventListener('change', (phase) => {
      if (phase === 'active') void installQuietly();
    });
    return () => subscription.remove();
  },
  relaunch: () => reloadAsync(),
  isReplaced: async () => false,
  isFromStore: true,
};

export const { watchUpdates, relaunch, isReplaced, isFromStore } = port;
