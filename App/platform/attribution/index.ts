/*
 * Stands in for the attribution SDK: calls go to recordCall, the device id comes from readAnswer,
 * and listeners are registered with listen under a name of their own.
 */
import { listen, readAnswer, recordCall } from 'App/platform/standIn';
import type { AttributionPort } from './types';

const port: AttributionPort = {
  attributionDeviceId: async () => {
    const id = readAnswer('appsFlyerId');
    // As the function is async, callers get a rejected promise.
    if (id === null) throw new Error('The attribution service has no id for this device.');
    return id;
  },
  // devKey is taken out here, so it isn't recorded with the other options.
  startAttribution: ({ devKey: _secret, ...options }) =>
    recordCall('attribution', 'startAttribution', options),
  logAttributionEvent: (...event) => recordCall('attribution', 'logAttributionEvent', ...event),
  setAttributionUser: (id) => recordCall('attribution', 'setAttributionUser', id),
  onInstallConversion: (listener) => listen('attribution.conversion', listener),
  onAttributionLink: (listener) => listen('attribution.link', listener),
};

export const {
  attributionDeviceId,
  startAttribution,
  logAttributionEvent,
  setAttributionUser,
  onInstallConversion,
  onAttributionLink,
} = port;
