import { record } from 'App/platform/standIn';
import type { EngagementPort } from './types';

const port: EngagementPort = {
  startEngagement: ({ appId, mode }) => record('engagement', 'startEngagement', { appId, mode }),
  registerForEngagementPushes: () => record('engagement', 'registerForEngagementPushes'),
  setEngagementUser: (id) => record('engagement', 'setEngagementUser', id),
  setEngagementAttributes: (attributes) => record('engagement', 'setEngagementAttributes', attributes),
  trackEngagement: (...event) => record('engagement', 'trackEngagement', ...event),
};

export const {
  startEngagement,
  registerForEngagementPushes,
  setEngagementUser,
  setEngagementAttributes,
  trackEngagement,
} = port;
