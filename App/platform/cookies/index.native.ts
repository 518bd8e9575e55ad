import { type TurboModule, TurboModuleRegistry } from 'react-native';
import type { CookiesPort } from './types';

/** The module behind `fetch`. Web views share its cookies. */
interface Networking extends TurboModule {
  clearCookies(onDone: (hadSome: boolean) => void): void;
}

const port: CookiesPort = {
  clearCookies: () =>
    TurboModuleRegistry.getEnforcing<Networking>('Networking').clearCookies(() => undefined),
};

export const { clearCookies } = port;
