/*
 * Stands in for push messages in the browser: starting and tagging are only recorded, while opened
 * and arriving notifications and the token come from the `standIn` helpers, under the names given
 * here.
 */
import { listen, readAnswer, recordCall } from 'App/platform/standIn';
import type { PushPort } from './types';

const port: PushPort = {
  startPush: (appId) => recordCall('push', 'startPush', appId),
  onPushOpened: (listener) => listen('push.opened', listener),
  onPushInForeground: (listener) => listen('push.foreground', listener),
  pushToken: async () => readAnswer('pushToken'),
  setPushTag: (key, value) => recordCall('push', 'setPushTag', key, value),
  deletePushTag: (key) => recordCall('push', 'deletePushTag', key),
};

export const { startPush, onPushOpened, onPushInForeground, pushToken, setPushTag, deletePushTag } = port;
