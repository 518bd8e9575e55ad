import { findCode, type PackageCode } from './packages';
import type { Phone } from './phone';

/** What the app can call by its name, and the phone does. */
export type NativeModule = Record<string, unknown>;

/** Asked for on trial by packages that do without: tools for developers, other systems, older versions. */
const OPTIONAL = new Set([
  'EXDevLauncher',
  'ExpoGo',
  'ExpoObserve',
  'ExponentKernel',
  'FBAuthenticationToken',
  'FrameRateLogger',
  'NativeModulesProxy',
  'NativePerformanceCxx',
  'NativeUnimoduleProxy',
  'PlatformLocalStorage',
  'RNBranchEventEmitter',
  'RNC_AsyncSQLiteDBStorage',
]);

/** Makes each module when the app first asks for it. */
export const offerModules = <Module>(make: (name: string) => Module) => {
  const made = new Map<string | symbol, Module>();
  const get = (_: object, name: string | symbol) => {
    if (!made.has(name) && typeof name === 'string') made.set(name, make(name));
    return made.get(name);
  };
  return new Proxy<Record<string, Module>>({}, { get });
};

/** One of React Native's own modules. Calls that are not played change nothing here. */
export const playCore = (parts: NativeModule): NativeModule =>
  new Proxy(parts, { get: (_, name: string) => parts[name] ?? (() => undefined) });

/** What modules have although their own code doesn't name it. */
const INHERITED: NativeModule = {
  addListener() {},
  removeListeners() {},
  getConstants: () => ({}),
};
const EVENT = /^on[A-Z]/;

/** Packages make classes of their own out of some members, which no arrow function allows. */
function doNothing() {
  return Promise.resolve(null);
}

/** A package's module, if the package brings it for this phone. What its code names and is not played does nothing. */
export function playModule<Parts extends object>(
  phone: Phone,
  packages: PackageCode[],
  name: string,
  parts: Parts,
): Parts | undefined {
  const code = findCode(packages, name);
  if (!code && !OPTIONAL.has(name))
    phone.report(
      `No package brings the native module ${name} for ${phone.os}. If React Native itself does, add it to system.ts.`,
    );
  if (!code) return undefined;

  const members = new Set(code.match(/\w+/g));
  return new Proxy(parts, {
    get: (_, member, module) => {
      if (member in parts || typeof member === 'symbol' || member === 'then')
        return Reflect.get(parts, member, module);
      if (EVENT.test(member)) return () => ({ remove() {} });
      return INHERITED[member] ?? (members.has(member) ? doNothing : undefined);
    },
    // Firebase makes a list of a module's methods.
    ownKeys: () => [...new Set([...Reflect.ownKeys(parts), ...members])],
    getOwnPropertyDescriptor: () => ({ enumerable: true, configurable: true }),
  });
}
