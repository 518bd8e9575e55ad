/*
 * Runs the phone's `currentPosition` against a mocked expo-location that answers only a search
 * with high accuracy and without a dialog.
 */
import { currentPosition } from './index.native';

/**
 * Jest lifts `jest.mock` above the other code, and its factories may use only outside variables
 * whose names begin with "mock".
 */
const mockPosition = { coords: { latitude: 3.1, longitude: 101.7 } };
const mockQuestion = jest.fn();

jest.mock('react-native-device-info', () => ({ hasGms: async () => true }));
jest.mock('expo-intent-launcher', () => ({ ActivityAction: {} }));
jest.mock('./androidProvider', () => ({}));

/** As on an Android that may only use the satellites to find itself. */
jest.mock('expo-location', () => ({
  Accuracy: { Balanced: 3, High: 4 },
  getProviderStatusAsync: async () => ({ gpsAvailable: true, networkAvailable: false }),
  getCurrentPositionAsync: async ({ accuracy = 3, mayShowUserSettingsDialog = true }) => {
    if (mayShowUserSettingsDialog) mockQuestion();
    if (mayShowUserSettingsDialog || accuracy < 4) throw new Error('Current location is unavailable');
    return mockPosition;
  },
}));

test('an Android without Google’s location accuracy finds itself, and asks the member nothing', async () => {
  // "balanced" alone would be 3 and be refused; `networkAvailable: false` raises it to 4.
  expect(await currentPosition('balanced').catch(() => null)).toBe(mockPosition);
  expect(mockQuestion).not.toHaveBeenCalled();
});
