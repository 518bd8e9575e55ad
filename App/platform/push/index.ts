import { answer, listen, record } from 'App/platform/standIn';
import type { PushPort } from './types';

const port: PushPort = {
  startPush: (appId) => record('push', 'startPush', appId),
  onPushOpened: (listener) => listen('push.opened', listener),
  onPushInForeground: (listener) => listen('push.foreground', listener),
  pushToken: async () => answer('pushToken'),
  setPushTag: (key, value) => record('push', 'setPushTag', key, value),
  deletePushTag: (key) => record('push', 'deletePushTag', key),
};

export const { startPush, onPushOpened, onPushInForeground, pushToken, setPushTag, deletePushTag } = port;
