export interface PushNotification {
  title?: string;
  body?: string;
  /** As somebody outside has written it: check it before you use it. */
  additionalData?: object;
}

export interface PushPort {
  startPush(appId: string): void;
  onPushOpened(listener: (notification: PushNotification) => void): () => void;
  /** A push that arrives while the app is open; the system still shows it as a notification. */
  onPushInForeground(listener: (notification: PushNotification) => void): () => void;
  pushToken(): Promise<string | null>;
  setPushTag(key: string, value: string): void;
  deletePushTag(key: string): void;
}
