import { record } from 'App/platform/standIn';
import type { SupportChatPort } from './types';

let messages: string[] = [];
let isPanelOpen = false;

function keepMessage(text: string) {
  messages = [...messages, text];
}

async function openPanel() {
  if (isPanelOpen) return;
  isPanelOpen = true;
  try {
    const { openChatPanel } = await import('./openChatPanel');
    await openChatPanel(messages, (text) => {
      record('supportChat', 'typedMessage', text);
      keepMessage(text);
    });
  } finally {
    isPanelOpen = false;
  }
}

const port: SupportChatPort = {
  startChat: ({ appId }) => record('supportChat', 'startChat', { appId }),
  setChatUser: (user) => record('supportChat', 'setChatUser', user),
  setChatProperties: (properties) => record('supportChat', 'setChatProperties', properties),
  sendChatMessage: (text, tag) => {
    record('supportChat', 'sendChatMessage', text, tag);
    keepMessage(text);
  },
  showConversations: () => {
    record('supportChat', 'showConversations');
    void openPanel();
  },
  registerChatPushToken: () => record('supportChat', 'registerChatPushToken'),
  resetChatUser: () => {
    record('supportChat', 'resetChatUser');
    messages = [];
  },
};

export const {
  startChat,
  setChatUser,
  setChatProperties,
  sendChatMessage,
  showConversations,
  registerChatPushToken,
  resetChatUser,
} = port;
