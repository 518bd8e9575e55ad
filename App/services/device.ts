import { deviceFacts, platformKind } from 'App/platform/device';
import { localeCountry, preferredLocales, timeZone } from 'App/platform/locale';
import { networkState } from 'App/platform/network';
import type { DeviceInfo } from './records';

/** What sign-ins say about the device; null when a part is missing, such as the address while offline. */
export async function getDeviceInfo(): Promise<DeviceInfo | null> {
  try {
    const { ip } = await networkState();
    const [language] = preferredLocales();
    if (!ip || !language) throw new Error(ip ? 'no language' : 'no network address');
    return {
      type: platformKind,
      os: deviceFacts.systemVersion,
      udid: deviceFacts.uniqueId,
      model: deviceFacts.model,
      ip,
      country: localeCountry(),
      timezone: timeZone(),
      language: language.toLowerCase(),
    };
  } catch (error) {
    console.log('Get device info :', error);
    return null;
  }
}
