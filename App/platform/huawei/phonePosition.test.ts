/*
 * Asks `fusedLastLocation` for a position while the mocked geolocation library holds one from last
 * week and finds a new one only if `mockSearch` says so.
 */
import { setAnswer } from 'App/platform/standIn';
import type { GeolocationOptions } from '@react-native-community/geolocation';
import { fusedLastLocation } from './index.native';

const mockLastWeek = { coords: { latitude: 5.4, longitude: 100.3 } };
const mockNow = { coords: { latitude: 3.1, longitude: 101.7 } };
const mockSearch = jest.fn();

jest.mock('react-native-device-info', () => ({}));
jest.mock('@react-native-community/geolocation', () => ({
  setRNConfiguration: () => undefined,
  getCurrentPosition: (
    found: (position: object) => void,
    failed: (error: object) => void,
    { maximumAge = Number.POSITIVE_INFINITY }: GeolocationOptions,
  ) => {
    // A request that sets no `maximumAge` accepts any age and gets last week's position at once;
    // one with a limit of seven days or less must search.
    if (maximumAge > 7 * 86_400_000) found(mockLastWeek);
    else if (mockSearch()) found(mockNow);
    else failed({ code: 3, message: 'Location request timed out' });
  },
}));

test.each([
  ['where it is now', true, mockNow],
  ['indoors where it was last', false, mockLastWeek],
])('a Huawei phone that has travelled says %s', async (_, isFound, { coords }) => {
  // Without the permission the call would throw before it asks for a position.
  setAnswer('locationPermission', 'granted');
  mockSearch.mockReturnValue(isFound);
  expect(await fusedLastLocation()).toBe(coords);
});
