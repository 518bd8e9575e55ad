import { APP_INFO } from 'App/base/appInfo';
import { openAddress } from 'App/platform/address';

/** The app's own page in the store that this device installs from. */
export function openStorePage(): void {
  const { PLATFORM_OS, APPSTORE, PLAYSTORE } = APP_INFO;
  openAddress(PLATFORM_OS === 'ios' ? APPSTORE : PLAYSTORE).catch((error) =>
    console.log('The store page did not open:', error),
  );
}
