interface ChatUser {
  firstName?: string;
  lastName?: string;
  email?: string;
  phoneCountryCode?: string;
  phone?: string;
}

export interface SupportChatPort {
  /** Whether anybody answers there. */
  hasSupport: boolean;
  /** On Android notifications are set to high priority without sound. */
  startChat(credentials: { appId: string; appKey: string }): void;
  setChatUser(user: ChatUser): void;
  setChatProperties(properties: Record<string, string>): void;
  sendChatMessage(text: string, tag: string): void;
  showConversations(): void;
  registerChatPushToken(token: string): void;
  resetChatUser(): void;
}
