import { deviceFacts, platformKind } from 'App/platform/device';
import { localeCountry, preferredLocales, timeZone } from 'App/platform/locale';
import { networkState } from 'App/platform/network';
import type { DeviceInfo } from './records';

/** What a log-in tells about the device. Null when a part is missing, such as the network address while offline. */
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
