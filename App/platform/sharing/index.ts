/*
 * Shares through the browser's own dialog and falls back to the clipboard where that is absent or
 * fails. If copying fails too, the promise rejects.
 */
import { copyText as copy, textOf } from './sharedText';
import type { SharingPort } from './types';

const port: SharingPort = {
  share: async (content) => {
    if (!navigator.share) {
      await copy(textOf(content));
      return 'copied';
    }
    try {
      await navigator.share({ title: content.title, text: content.message, url: content.url });
      return 'shared';
    } catch (error) {
      // Closing the dialog raises `AbortError`; copying then would overwrite the clipboard of
      // somebody who had decided against sharing.
      if (error instanceof Error && error.name === 'AbortError') return 'dismissed';
      // The browser has refused. The text can still be copied.
      await copy(textOf(content));
      return 'copied';
    }
  },
  copyText: copy,
};

export const { share, copyText } = port;
