/*
 * Answers the same questions in a browser, from the app's configuration, the user agent and
 * `readAnswer`. All but the carrier's country is settled while the module loads, so `browser` has
 * to stand above `port`.
 */
import { appConfig } from 'App/platform/appConfig';
import { readAnswer } from 'App/platform/standIn';
import { readText, writeText } from 'App/platform/storage/browserStore';
import type { DevicePort } from './types';

const UNIQUE_ID = '@DEVICE/ID';

/**
 * Takes the stored id, or makes one and stores it for the next visit.
 */
function uniqueId(): string {
  const known = readText(UNIQUE_ID);
  if (known) return known;
  const parts = crypto.getRandomValues(new Uint16Array(8));
  // Eight numbers of four digits give 32 characters. Without the padding 10 would become 'a'
  // instead of '000a', and the length would vary.
  const made = Array.from(parts, (part) => part.toString(16).padStart(4, '0')).join('');
  writeText(UNIQUE_ID, made);
  return made;
}

/** Edge and Chrome also call themselves Safari. */
const BROWSERS = { Edg: 'Edge', Firefox: 'Firefox', Chrome: 'Chrome', Safari: 'Safari' };

/**
 * The first mark found wins, so the order of `BROWSERS` matters: with Safari first, Chrome would
 * be taken for it.
 */
const browser =
  Object.entries(BROWSERS).find(([mark]) => navigator.userAgent.includes(mark))?.[1] ?? 'Browser';

const port: DevicePort = {
  platformKind: readAnswer('platform'),
  deviceFacts: {
    version: readAnswer('version') ?? appConfig?.version ?? '',
    buildNumber: '1',
    bundleId: appConfig?.extra?.appId ?? '',
    applicationName: appConfig?.name ?? '',
    brand: 'Browser',
    model: browser,
    deviceId: browser,
    uniqueId: uniqueId(),
    deviceType: 'Browser',
    systemName: 'Web',
    systemVersion: /(?:Chrome|Firefox|Version)\/([\d.]+)/.exec(navigator.userAgent)?.[1] ?? '0',
  },
  carrierCountry: async () => readAnswer('carrierCountry')?.toUpperCase() ?? null,
};

export const { platformKind, deviceFacts, carrierCountry } = port;
