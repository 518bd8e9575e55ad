import { deviceFacts, platformKind } from 'App/platform/device';
import { settings } from './settings';

/** The app's version and the device that it runs on. They don't change while the app is open. */
export const APP_INFO = {
  VERSION: deviceFacts.version,
  VERSION_WITH_CODEPUSH: `${deviceFacts.version} (0)`,
  DEVICE_ID: deviceFacts.uniqueId,
  PLATFORM_OS: platformKind,
  APPSFLYER_APP_ID: platformKind === 'ios' ? settings.APPSFLYER_IOS_APP_ID : deviceFacts.bundleId,
  APPSTORE: settings.APPSTORE_URL,
  PLAYSTORE: settings.PLAYSTORE_URL,
} as const;
