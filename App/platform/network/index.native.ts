import * as Network from 'expo-network';
import type { NetworkPort } from './types';

const listeners = new Set<{ onBack: () => void }>();
let connected = true;
let isWatching = false;

/** Never ends: an iPhone that has stopped watching its connection for the app can't begin again. */
function watchConnection(): void {
  if (isWatching) return;
  isWatching = true;
  Network.addNetworkStateListener(({ isConnected = false }) => {
    const isBack = isConnected && !connected;
    connected = isConnected;
    if (isBack) for (const { onBack } of [...listeners]) onBack();
  });
  // If there is no connection already, the listeners would otherwise miss its return.
  Network.getNetworkStateAsync().then(
    ({ isConnected = true }) => {
      connected = isConnected;
    },
    () => undefined,
  );
}

const port: NetworkPort = {
  networkState: async () => {
    const { isConnected = false, isInternetReachable = false } = await Network.getNetworkStateAsync();
    const ip = isConnected ? await Network.getIpAddressAsync().catch(() => null) : null;
    return { connected: isConnected, reachable: isInternetReachable, ip };
  },
  onNetworkBack: (onBack) => {
    watchConnection();
    const entry = { onBack };
    listeners.add(entry);
    return () => listeners.delete(entry);
  },
};

export const { networkState, onNetworkBack } = port;
