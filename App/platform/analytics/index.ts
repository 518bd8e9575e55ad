/*
 * Hands analytics calls to recordCall under the names of the service and the method, and calls no
 * analytics SDK itself.
 */
import { recordCall } from 'App/platform/standIn';
import type { AnalyticsPort } from './types';

const port: AnalyticsPort = {
  firebase: {
    // Rest arguments keep the call as it was made: without parameters, no undefined is added.
    logEvent: (...event) => recordCall('firebase', 'logEvent', ...event),
    logScreenView: (screen) => recordCall('firebase', 'logScreenView', screen),
    setUserId: (id) => recordCall('firebase', 'setUserId', id),
    setUserProperties: (properties) => recordCall('firebase', 'setUserProperties', properties),
    reset: () => recordCall('firebase', 'reset'),
  },
  facebook: {
    logEvent: (...event) => recordCall('facebook', 'logEvent', ...event),
    setUserId: (id) => recordCall('facebook', 'setUserId', id),
    setUserData: (data) => recordCall('facebook', 'setUserData', data),
  },
};

export const { firebase, facebook } = port;
