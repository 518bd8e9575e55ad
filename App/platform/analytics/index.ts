import { record } from 'App/platform/standIn';
import type { AnalyticsPort } from './types';

const port: AnalyticsPort = {
  firebase: {
    logEvent: (...event) => record('firebase', 'logEvent', ...event),
    logScreenView: (screen) => record('firebase', 'logScreenView', screen),
    setUserId: (id) => record('firebase', 'setUserId', id),
    setUserProperties: (properties) => record('firebase', 'setUserProperties', properties),
    reset: () => record('firebase', 'reset'),
  },
  facebook: {
    logEvent: (...event) => record('facebook', 'logEvent', ...event),
    setUserId: (id) => record('facebook', 'setUserId', id),
    setUserData: (data) => record('facebook', 'setUserData', data),
  },
};

export const { firebase, facebook } = port;
