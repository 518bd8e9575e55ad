/*
 * Checks when forgetDeletedApp empties the secure store of a phone, with that store mocked and the
 * platform and the plain storage's answer set for each case.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { Platform } from 'react-native';
import { forgetDeletedApp, secureStorage } from './index.native';

jest.mock('expo-secure-store', () => {
  // Lives inside the factory because Jest lifts the mock above the imports. The cases share this
  // map, so each one stores its secret anew.
  const items = new Map<string, string>();
  return {
    getItemAsync: async (key: string) => items.get(key) ?? null,
    setItemAsync: async (key: string, value: string) => void items.set(key, value),
    deleteItemAsync: async (key: string) => void items.delete(key),
  };
});

afterEach(() => jest.restoreAllMocks());

test.each([
  ['an iPhone where the app is new', 'ios', async () => null, null],
  ['an iPhone where it was used before', 'ios', async () => '5', 'secret'],
  ['an iPhone whose storage fails', 'ios', () => Promise.reject(new Error('Locked')), 'secret'],
  ['an Android phone, which forgets by itself', 'android', async () => null, 'secret'],
])('the secure store is emptied only where the app was deleted before: %s', async (_, system, read, left) => {
  jest.replaceProperty(Platform, 'OS', system as typeof Platform.OS);
  jest.spyOn(AsyncStorage, 'getItem').mockImplementation(read);
  await secureStorage.set('tokenObj', 'secret');
  // With failing storage this call rejects; the error is dropped here so that the secret can still
  // be checked.
  await forgetDeletedApp('reducerVersion', 'tokenObj').catch(() => undefined);
  expect(await secureStorage.get('tokenObj')).toBe(left);
});
