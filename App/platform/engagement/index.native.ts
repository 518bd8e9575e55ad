/*
 * Passes the app's engagement calls on to the Leanplum SDK, and drops attributes without a value
 * on the way.
 */
import { Leanplum, type Parameters } from '@leanplum/react-native-sdk';
import type { AttributeValue, EngagementPort } from './types';

/**
 * Drops only null and undefined, while 0, false and '' stay: { a: 0, b: null } becomes { a: 0 }.
 */
const isGiven = (entry: [string, AttributeValue]): entry is [string, string | number | boolean] =>
  entry[1] !== null && entry[1] !== undefined;

const port: EngagementPort = {
  startEngagement: ({ appId, key, mode }) => {
    // The id and key must be set before `start`, which connects with them.
    if (mode === 'development') Leanplum.setAppIdForDevelopmentMode(appId, key);
    else Leanplum.setAppIdForProductionMode(appId, key);
    Leanplum.start();
  },
  registerForEngagementPushes: () => Leanplum.registerForRemoteNotifications(),
  setEngagementUser: (id) => Leanplum.setUserId(id),
  setEngagementAttributes: (attributes) =>
    Leanplum.setUserAttributes(Object.fromEntries(Object.entries(attributes).filter(isGiven))),
  trackEngagement: (name, parameters) => Leanplum.track(name, parameters as Parameters | undefined),
};

export const {
  startEngagement,
  registerForEngagementPushes,
  setEngagementUser,
  setEngagementAttributes,
  trackEngagement,
} = port;
