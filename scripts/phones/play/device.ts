/*
 * Holds the fixed answers of some native modules, under the names by which the app asks for them.
 * Only the device facts depend on the phone's system; its screen, insets and position come from
 * phone.ts.
 */
import type { NativeModule } from './modules';
import { findPosition, INSETS, type Phone, SCREEN } from './phone';

/**
 * The keys must match the values of `phone.os`, which picks the entry to spread into RNDeviceInfo.
 */
const FACTS = {
  android: { brand: 'google', model: 'Pixel 7', deviceId: 'panther', systemName: 'Android' },
  ios: { brand: 'Apple', model: 'iPhone 15', deviceId: 'iPhone15,4', systemName: 'iOS' },
};

/** Modules of packages other than Expo's, as far as the app waits for a certain answer. */
export const playDevice = ({ os, later }: Phone): Record<string, NativeModule> => ({
  RNDeviceInfo: {
    ...FACTS[os],
    appName: 'Korvi',
    appVersion: '1.0.0',
    buildNumber: '1',
    bundleId: 'app.korvi.mobile',
    deviceType: 'Handset',
    systemVersion: '14',
    getUniqueIdSync: () => '0123456789abcdef',
    hasGms: async () => true,
  },
  RNCSafeAreaContext: {
    getConstants: () => ({
      initialWindowMetrics: { insets: INSETS, frame: { x: 0, y: 0, ...SCREEN } },
    }),
  },
  RNCGeolocation: {
    // The position is looked up when the answer is given, not when the app asks.
    getCurrentPosition: (_: object, answer: (position: object) => void) =>
      later(() => answer(findPosition())),
  },
  RNBranch: { INIT_SESSION_SUCCESS: 'branch success', INIT_SESSION_ERROR: 'branch error' },
  NativeRNFBTurboApp: {
    getConstants: () => ({
      NATIVE_FIREBASE_APPS: [{ appConfig: { name: '[DEFAULT]' }, options: {} }],
      FIREBASE_RAW_JSON: '{}',
    }),
  },
});
