import { APP_INFO } from 'App/base/appInfo';
import { openAddress } from 'App/platform/address';
import { isFromStore, relaunch } from 'App/platform/updates';

/** The app's own page in the store that this device installs from. */
export function openStorePage(): void {
  const { PLATFORM_OS, APPSTORE, PLAYSTORE } = APP_INFO;
  openAddress(PLATFORM_OS === 'ios' ? APPSTORE : PLAYSTORE).catch((error) =>
    console.log('The store page did not open:', error),
  );
}

/** For buttons that offer an update: opens the store or, in a browser, loads the page anew. */
export const getNewestVersion = (): void => (isFromStore ? openStorePage() : void relaunch());
