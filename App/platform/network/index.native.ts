import * as Network from 'expo-network';
import type { NetworkPort } from './types';

const port: NetworkPort = {
  networkState: async () => {
    const { isConnected = false, isInternetReachable = false } = await Network.getNetworkStateAsync();
    const ip = isConnected ? await Network.getIpAddressAsync().catch(() => null) : null;
    return { connected: isConnected, reachable: isInternetReachable, ip };
  },
  onNetworkBack: (listener) => {
    let connected = true;
    const subscription = Network.addNetworkStateListener(({ isConnected = false }) => {
      if (isConnected && !connected) listener();
      connected = isConnected;
    });
    // If there is no connection already, the listener would otherwise miss its return.
    Network.getNetworkStateAsync().then(
      ({ isConnected = true }) => {
        connected = isConnected;
      },
      () => undefined,
    );
    return () => subscription.remove();
  },
};

export const { networkState, onNetworkBack } = port;
