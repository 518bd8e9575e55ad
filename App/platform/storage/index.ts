/*
 * Serves both storages of the port from one set of keys, wrapping synchronous helpers in promises,
 * so a key must be unique across the two.
 */
import { readText, removeText, writeText } from './browserStore';
import type { KeyValueStorage, StoragePort } from './types';

const browserStorage: KeyValueStorage = {
  get: async (key) => readText(key),
  set: async (key, value) => writeText(key, value),
  remove: async (...keys) => keys.forEach(removeText),
};

const port: StoragePort = {
  storage: browserStorage,
  secureStorage: browserStorage,
  forgetDeletedApp: async () => {},
};

export const { storage, secureStorage, forgetDeletedApp } = port;
