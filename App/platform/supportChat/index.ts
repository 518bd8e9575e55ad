/*
 * Plays the support chat in the browser: each call is recorded, and messages from the app or typed
 * by the person gather in one list that the panel shows when it opens.
 */
import { appConfig } from 'App/platform/appConfig';
import { recordCall } from 'App/platform/standIn';
import type { SupportChatPort } from './types';

let messages: string[] = [];
let isPanelOpen = false;

function keepMessage(text: string) {
  // Makes a new array, so the one that an open panel was given never changes under it.
  messages = [...messages, text];
}

async function openPanel() {
  if (isPanelOpen) return;
  // Set before the first await, so a second call during the loading opens no second panel.
  isPanelOpen = true;
  try {
    const { openChatPanel } = await import('./ChatPanel');
    await openChatPanel(messages, (text) => {
      recordCall('supportChat', 'typedMessage', text);
      keepMessage(text);
    });
  } finally {
    // Also runs when the panel fails to load, so the next call can try again.
    isPanelOpen = false;
  }
}

const port: SupportChatPort = {
  // The browser's chat is only played, so that developers can try it: nobody would read what people write there.
  hasSupport: appConfig?.extra?.settings.MODE !== 'LIVE',
  // The key is left out, as recorded calls can be read in the console.
  startChat: ({ appId }) => recordCall('supportChat', 'startChat', { appId }),
  setChatUser: (user) => recordCall('supportChat', 'setChatUser', user),
  setChatProperties: (properties) => recordCall('supportChat', 'setChatProperties', properties),
  sendChatMessage: (text, tag) => {
    recordCall('supportChat', 'sendChatMessage', text, tag);
    keepMessage(text);
  },
  showConversations: () => {
    recordCall('supportChat', 'showConversations');
    void openPanel();
  },
  registerChatPushToken: () => recordCall('supportChat', 'registerChatPushToken'),
  resetChatUser: () => {
    recordCall('supportChat', 'resetChatUser');
    messages = [];
  },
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
