/** The package comes without types; these are the parts in use. */
declare module 'react-native-freshchat-sdk' {
  // The error is unknown, so a callback has to check its shape before it reads anything from it.
  type ErrorCallback = (error: unknown) => void;

  export class FreshchatConfig {
    constructor(appId: string, appKey: string);
  }

  // Takes no arguments: create it first, then fill in the fields.
  export class FreshchatUser {
    firstName: string | null;
    lastName: string | null;
    email: string | null;
    phoneCountryCode: string | null;
    phone: string | null;
  }

  export class FreshchatMessage {
    tag: string;
    message: string;
  }

  // The two static tables give the numbers for the priority and importance of an instance.
  export class FreshchatNotificationConfig {
    static NotificationPriority: { PRIORITY_HIGH: number };
    static NotificationImportance: { HIGH: number };
    priority: number;
    importance: number;
    notificationSoundEnabled: boolean;
  }

  // No call returns a result. Only setUser and setUserProperties take a callback, so those two
  // alone can report an error to the caller this way.
  export const Freshchat: {
    init(config: FreshchatConfig): void;
    setNotificationConfig(config: FreshchatNotificationConfig): void;
    setUser(user: FreshchatUser, onError: ErrorCallback): void;
    setUserProperties(properties: Record<string, string>, onError: ErrorCallback): void;
    sendMessage(message: FreshchatMessage): void;
    showConversations(): void;
    setPushRegistrationToken(token: string): void;
    resetUser(): void;
  };
}
