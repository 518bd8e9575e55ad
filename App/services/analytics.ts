/*
 * Passes one event on to several analytics services, and starts the attribution service.
 * `logEvent` looks names up in a fixed table and calls the services one after another, so that a
 * fault in one is logged and the next still gets its turn. `initAppsFlyer` stands apart from this
 * and waits for the tracking question before it starts anything.
 */
import { APP_INFO } from 'App/base/appInfo';
import { settings } from 'App/base/settings';
import { facebook, firebase } from 'App/platform/analytics';
import { attributionDeviceId, logAttributionEvent, startAttribution } from 'App/platform/attribution';
import { trackEngagement } from 'App/platform/engagement';
import { askForTracking } from 'App/platform/tracking';
import { api } from './api';

export { analyticsLaunch, closeStream, streamEvent } from './eventStream';

export interface AnalyticsEvent {
  key: string;
  data?: object | null;
}

const SERVICES: Record<string, (name: string, parameters?: object) => void> = {
  facebook: facebook.logEvent,
  leanplum: trackEngagement,
  firebase: firebase.logEvent,
  appsflyer: logAttributionEvent,
};
const ALL = Object.keys(SERVICES);

/** Firebase drops events whose names do not fit this. */
const EVENT_NAME = /^[a-z]\w{0,39}$/i;

export function logEvent({ key, data }: AnalyticsEvent, services: readonly string[] = ALL): void {
  // A bad name stops the event for all services, not just for Firebase.
  if (!EVENT_NAME.test(key)) {
    console.log('error send to firebase analytics, check the structure');
    return;
  }
  for (const name of services.includes('*') ? ALL : services) {
    // Names without an entry are skipped silently, as are inherited ones such as "toString".
    if (!Object.hasOwn(SERVICES, name)) continue;
    try {
      // Each service gets a copy of its own, so what it sets there does not reach the next. The
      // copy is shallow: nested objects are still shared.
      if (data) SERVICES[name]?.(key, { ...data });
      else SERVICES[name]?.(key);
    } catch (error) {
      console.log(`The event ${key} did not reach ${name}:`, error);
    }
  }
}

export async function initAppsFlyer(): Promise<void> {
  // Not waited for: the device id may arrive before or after the person has answered, and without
  // one the start goes on.
  attributionDeviceId().then(api.setAppsflyerID, (error) =>
    console.error('The attribution service gave no device id:', error),
  );
  // Asked first: the start below reports the install, on iPhones with all details only if the person has agreed.
  await askForTracking();
  startAttribution({
    devKey: settings.APPSFLYER_DEV_KEY,
    isDebug: settings.MODE !== 'LIVE',
    onInstallConversionDataListener: true,
    onDeepLinkListener: true,
    appId: APP_INFO.APPSFLYER_APP_ID,
    timeToWaitForATTUserAuthorization: 10,
  });
}
