/*
 * Sends analytics calls to the Firebase and Facebook SDKs. Firebase's functions take the analytics
 * instance as their first argument, so it is fetched at each call.
 */
import {
  getAnalytics,
  logEvent,
  logScreenView,
  resetAnalyticsData,
  setUserId,
  setUserProperties,
} from '@react-native-firebase/analytics';
import { AppEventsLogger, type Params } from 'react-native-fbsdk-next';
import type { AnalyticsPort } from './types';

const port: AnalyticsPort = {
  firebase: {
    logEvent: (name, parameters) => logEvent(getAnalytics(), name, parameters),
    // The one name given serves as both screen name and screen class.
    logScreenView: (screen) => logScreenView(getAnalytics(), { screen_name: screen, screen_class: screen }),
    setUserId: (id) => setUserId(getAnalytics(), id),
    setUserProperties: (properties) => setUserProperties(getAnalytics(), properties),
    reset: () => resetAnalyticsData(getAnalytics()),
  },
  facebook: {
    // Without parameters only the name is passed, not undefined in their place.
    logEvent: (name, parameters) =>
      parameters ? AppEventsLogger.logEvent(name, parameters as Params) : AppEventsLogger.logEvent(name),
    setUserId: (id) => AppEventsLogger.setUserID(id),
    setUserData: (data) => AppEventsLogger.setUserData(data),
  },
};

export const { firebase, facebook } = port;
