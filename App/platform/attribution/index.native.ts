import appsFlyer from 'react-native-appsflyer';
import type { AttributionPort } from './types';

/** The SDK takes either both callbacks or none, and then rejects a promise that nobody waits for. */
const ignored = () => undefined;

const port: AttributionPort = {
  attributionDeviceId: () =>
    new Promise((resolve, reject) => {
      appsFlyer.getAppsFlyerUID((error, id) => (error ? reject(error) : resolve(id)));
    }),
  startAttribution: (options) => appsFlyer.initSdk(options, ignored, ignored),
  logAttributionEvent: (name, values = {}) => appsFlyer.logEvent(name, values, ignored, ignored),
  setAttributionUser: (id) => appsFlyer.setCustomerUserId(id, ignored),
  // Texts that the SDK can't parse arrive as an error without data.
  onInstallConversion: (listener) => appsFlyer.onInstallConversionData(({ data }) => data && listener(data)),
  onAttributionLink: (listener) => appsFlyer.onDeepLink(({ data }) => data && listener(data)),
};

export const {
  attributionDeviceId,
  startAttribution,
  logAttributionEvent,
  setAttributionUser,
  onInstallConversion,
  onAttributionLink,
} = port;
