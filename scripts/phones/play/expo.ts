import { randomFillSync, randomUUID } from 'node:crypto';
import { type NativeModule, offerModules, playModule } from './modules';
import { findCode, type PackageCode } from './packages';
import { findPosition, grantPermission, INSETS, type Phone } from './phone';

/** What Expo's modules, and all that they hand to the app, are made of. */
export class SharedObject {
  addListener() {
    return { remove() {} };
  }
  release() {}
}

/** Shows a film that never ends. */
class VideoPlayer extends SharedObject {
  play() {}
  pause() {}
}

/** Expo's own modules, as far as the app waits for a certain answer. */
export const playExpoModules = ({ os }: Phone, manifest: object): Record<string, NativeModule> => ({
  ExponentConstants: {
    // Android hands it over as a text.
    manifest: os === 'android' ? JSON.stringify(manifest) : manifest,
    executionEnvironment: 'bare',
    statusBarHeight: INSETS.top,
  },
  ExpoLocalization: {
    getLocales: () => [{ languageTag: 'en-MY', languageCode: 'en', regionCode: 'MY' }],
    getCalendars: () => [{ calendar: 'gregory', timeZone: 'Asia/Kuala_Lumpur' }],
  },
  ExpoCrypto: { getRandomValues: randomFillSync, randomUUID },
  ExpoNetwork: {
    getNetworkStateAsync: async () => ({ type: 'WIFI', isConnected: true, isInternetReachable: true }),
    getIpAddressAsync: async () => '10.0.0.2',
  },
  ExpoCellular: { getIsoCountryCodeAsync: async () => (os === 'android' ? 'my' : null) },
  ExpoLocation: {
    getForegroundPermissionsAsync: grantPermission,
    requestForegroundPermissionsAsync: grantPermission,
    hasServicesEnabledAsync: async () => true,
    getProviderStatusAsync: async () => ({ locationServicesEnabled: true, networkAvailable: true }),
    getCurrentPositionAsync: async () => findPosition(),
    getLastKnownPositionAsync: async () => findPosition(),
  },
  ExpoTrackingTransparency: { requestPermissionsAsync: grantPermission },
  ExpoUpdates: { isEnabled: false },
  ExpoVideo: { VideoPlayer },
});

/** The names of a view's properties and events, as its code declares them. */
function describeView(code: string) {
  const find = (pattern: RegExp) => [...code.matchAll(pattern)].map(([, name = '']) => name);
  const events = [
    ...find(/Events\(([^)]*)\)/g).flatMap((list) => list.match(/\w+/g) ?? []),
    ...find(/(?:val|let) (on[A-Z]\w+)(?: by|\s*=|:) ?EventDispatcher/g),
  ];
  const properties = [...events, ...find(/Prop(?:<[^>]*>)?\(\s*"(\w+)"/g)];
  return {
    validAttributes: Object.fromEntries(properties.map((name) => [name, true])),
    directEventTypes: Object.fromEntries(
      events.map((name) => [name.replace(/^on/, 'topOn'), { registrationName: name }]),
    ),
  };
}

/** What Expo's code expects to find in the engine. */
export const playExpo = (phone: Phone, packages: PackageCode[], played: Record<string, NativeModule>) => ({
  EventEmitter: SharedObject,
  NativeModule: SharedObject,
  SharedObject,
  SharedRef: SharedObject,
  modules: offerModules((name) =>
    playModule(phone, packages, name, Object.assign(new SharedObject(), played[name])),
  ),
  getViewConfig: (name: string) => describeView(findCode(packages, name)),
  uuidv4: randomUUID,
});
