import appsFlyer from 'react-native-appsflyer';
import type { AttributionPort } from './types';

/** Without callbacks the SDK returns promises, and nobody would handle their failures. */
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
