/*
 * Passes the app's support chat calls on to the Freshchat SDK. Plain objects from the callers are
 * copied onto instances of the SDK's classes, and errors that it reports for the user or the
 * properties are only logged. Callers are not told of them.
 */
import { Platform } from 'react-native';
import {
  Freshchat,
  FreshchatConfig,
  FreshchatMessage,
  FreshchatNotificationConfig,
  FreshchatUser,
} from 'react-native-freshchat-sdk';
import type { SupportChatPort } from './types';

const logError = (error: unknown) => console.log('The support chat reported an error', error);

function quietNotifications() {
  const { NotificationPriority, NotificationImportance } = FreshchatNotificationConfig;
  return Object.assign(new FreshchatNotificationConfig(), {
    priority: NotificationPriority.PRIORITY_HIGH,
    // Android 8 and later read the importance in place of the priority.
    importance: NotificationImportance.HIGH,
    notificationSoundEnabled: false,
  });
}

const port: SupportChatPort = {
  hasSupport: true,
  // Android's notification settings are handed over before init, so they are in place when the
  // chat starts.
  startChat: ({ appId, appKey }) => {
    if (Platform.OS === 'android') Freshchat.setNotificationConfig(quietNotifications());
    Freshchat.init(new FreshchatConfig(appId, appKey));
  },
  // Copies just the fields that are given; the others stay as the new instance has them.
  setChatUser: (user) => Freshchat.setUser(Object.assign(new FreshchatUser(), user), logError),
  setChatProperties: (properties) => Freshchat.setUserProperties(properties, logError),
  sendChatMessage: (message, tag) =>
    Freshchat.sendMessage(Object.assign(new FreshchatMessage(), { message, tag })),
  showConversations: () => Freshchat.showConversations(),
  registerChatPushToken: (token) => Freshchat.setPushRegistrationToken(token),
  resetChatUser: () => Freshchat.resetUser(),
};

export const {
  hasSupport,
  startChat,
  setChatUser,
  setChatProperties,
  sendChatMessage,
  showConversations,
  registerChatPushToken,
  resetChatUser,
} = port;
