import type { NetworkPort } from './types';

/** A page can't learn its device's address; without one, sign-ins would carry no device record. */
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
