/*
 * Hands each call to `recordCall` under the name 'engagement', with no SDK behind it.
 */
import { recordCall } from 'App/platform/standIn';
import type { EngagementPort } from './types';

const port: EngagementPort = {
  // Leaves `key` out, so that it doesn't end up in the record.
  startEngagement: ({ appId, mode }) => recordCall('engagement', 'startEngagement', { appId, mode }),
  registerForEngagementPushes: () => recordCall('engagement', 'registerForEngagementPushes'),
  setEngagementUser: (id) => recordCall('engagement', 'setEngagementUser', id),
  setEngagementAttributes: (attributes) => recordCall('engagement', 'setEngagementAttributes', attributes),
  // Spread, so that a call without parameters passes on the name alone, with no undefined after
  // it.
  trackEngagement: (...event) => recordCall('engagement', 'trackEngagement', ...event),
};

export const {
  startEngagement,
  registerForEngagementPushes,
  setEngagementUser,
  setEngagementAttributes,
  trackEngagement,
} = port;
