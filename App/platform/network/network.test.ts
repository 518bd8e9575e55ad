/*
 * Checks that a listener added after the last one has left still hears the connection return. The
 * mocked `expo-network` goes deaf for good once its listener set runs empty, so the second page
 * hears something only if the module keeps its own subscription when the first page leaves.
 */
import { onNetworkBack } from './index.native';

type Listener = (state: { isConnected: boolean }) => void;

/** As on iPhones: after the last listener has gone, no other hears anything. */
const mockListeners = new Set<Listener>();
let mockIsOver = false;

jest.mock('expo-network', () => ({
  getNetworkStateAsync: async () => ({ isConnected: true }),
  addNetworkStateListener: (listener: Listener) => {
    if (!mockIsOver) mockListeners.add(listener);
    const remove = () => {
      mockListeners.delete(listener);
      mockIsOver ||= mockListeners.size === 0;
    };
    return { remove };
  },
}));

function loseConnection(): void {
  // One false and one true make a single return, so each call should reach a registered page once.
  for (const isConnected of [false, true]) for (const tell of mockListeners) tell({ isConnected });
}

test('on iPhones, the second page also hears that the connection is back', () => {
  const first = jest.fn();
  const second = jest.fn();
  const leaveFirst = onNetworkBack(first);
  loseConnection();
  leaveFirst();
  onNetworkBack(second);
  loseConnection();
  expect(first).toHaveBeenCalledTimes(1);
  expect(second).toHaveBeenCalledTimes(1);
});
