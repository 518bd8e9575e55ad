/*
 * Opens the system's share sheet with message and address joined into one text. Any action other
 * than a dismissal counts as shared.
 */
import { Share } from 'react-native';
import { copyText as copy, textOf } from './sharedText';
import type { SharingPort } from './types';

const port: SharingPort = {
  share: async (content) => {
    const { action } = await Share.share({ title: content.title, message: textOf(content) });
    return action === Share.dismissedAction ? 'dismissed' : 'shared';
  },
  copyText: copy,
};

export const { share, copyText } = port;
