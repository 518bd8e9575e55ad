import { APP_INFO } from 'App/base/appInfo';
import { settings } from 'App/base/settings';
import { api } from 'App/services/api';
import type { Position } from 'App/services/records';

/** Tells the back end where the app is open. Nobody waits for the answer. */
export async function sendLocation({ lat, lng }: Position): Promise<void> {
  const { DEVICE_ID: deviceId, VERSION: appVersion, PLATFORM_OS: platformOS } = APP_INFO;
  const report = JSON.stringify({ lat, lng, meta: { state: 'app-open', deviceId, appVersion, platformOS } });
  try {
    const { encipher } = await import('App/platform/cipher');
    await api.sendMeta({ data: await encipher(report, settings.HASH_KEY) });
  } catch (error) {
    console.log('The position was not reported:', error);
  }
}
