import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';
import { Platform } from 'react-native';
import { splitStorage } from './splitStorage';
import type { StoragePort } from './types';

/** iOS may start the app behind a locked screen; the member would seem signed out there. */
const readableWhenLocked = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK };

const port: StoragePort = {
  storage: {
    get: (key) => AsyncStorage.getItem(key).catch(() => null),
    set: (key, value) => AsyncStorage.setItem(key, value),
    remove: (...keys) => AsyncStorage.multiRemove(keys),
  },
  secureStorage: splitStorage({
    read: SecureStore.getItemAsync,
    write: (key, value) => SecureStore.setItemAsync(key, value, readableWhenLocked),
    erase: SecureStore.deleteItemAsync,
  }),
  forgetDeletedApp: async (mark, ...keys) => {
    // Not through `storage`: there a failed read looks like a new app.
    if (Platform.OS !== 'ios' || (await AsyncStorage.getItem(mark)) !== null) return;
    await port.secureStorage.remove(...keys);
  },
};

export const { storage, secureStorage, forgetDeletedApp } = port;
