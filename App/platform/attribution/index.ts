import { answer, listen, record } from 'App/platform/standIn';
import type { AttributionPort } from './types';

const port: AttributionPort = {
  attributionDeviceId: async () => {
    const id = answer('appsFlyerId');
    if (id === null) throw new Error('The attribution service has no id for this device.');
    return id;
  },
  startAttribution: ({ devKey: _secret, ...options }) => record('attribution', 'startAttribution', options),
  logAttributionEvent: (...event) => record('attribution', 'logAttributionEvent', ...event),
  setAttributionUser: (id) => record('attribution', 'setAttributionUser', id),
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
