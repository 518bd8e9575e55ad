import type { NetworkPort } from './types';

/** Web pages can't read the device's address. Without one, log-ins would be sent without the record of the device. */
const STAND_IN_IP = '127.0.0.1';

const port: NetworkPort = {
  networkState: async () => {
    const connected = navigator.onLine;
    return { connected, reachable: connected, ip: connected ? STAND_IN_IP : null };
  },
  onNetworkBack: (listener) => {
    const entry = () => listener();
    window.addEventListener('online', entry);
    return () => window.removeEventListener('online', entry);
  },
};

export const { networkState, onNetworkBack } = port;
