/*
 * Connects the app to OneSignal: starts it, hands its notifications on as plain `PushNotification`
 * objects, and passes the token and tags through. Both kinds of event go through `toNotification`,
 * so listeners never touch the library's own event objects.
 */
import {
  type NotificationClickEvent,
  type NotificationWillDisplayEvent,
  OneSignal,
} from 'react-native-onesignal';
import type { PushNotification, PushPort } from './types';

const { Notifications, User } = OneSignal;

const toNotification = ({
  notification,
}: NotificationClickEvent | NotificationWillDisplayEvent): PushNotification => ({
  title: notification.title,
  body: notification.body,
  additionalData: notification.additionalData,
});

const port: PushPort = {
  startPush: (appId) => {
    OneSignal.initialize(appId);
    // Since version 13 Android shows no notification before the person has agreed, and iOS never did.
    void Notifications.requestPermission(false);
  },
  onPushOpened: (listener) => {
    // A new function for each subscription: the returned function must remove exactly the one that
    // was added, and the same listener can be registered twice without one removal ending both.
    const entry = (event: NotificationClickEvent) => listener(toNotification(event));
    Notifications.addEventListener('click', entry);
    return () => Notifications.removeEventListener('click', entry);
  },
  onPushInForeground: (listener) => {
    // Only reads the event and doesn't hold the notification back, so the system goes on to
    // display it.
    const entry = (event: NotificationWillDisplayEvent) => listener(toNotification(event));
    Notifications.addEventListener('foregroundWillDisplay', entry);
    return () => Notifications.removeEventListener('foregroundWillDisplay', entry);
  },
  pushToken: () => User.pushSubscription.getTokenAsync(),
  setPushTag: (key, value) => User.addTag(key, value),
  deletePushTag: (key) => User.removeTag(key),
};

export const { startPush, onPushOpened, onPushInForeground, pushToken, setPushTag, deletePushTag } = port;
