import type { SharedContent } from './types';

/** For receivers that take one text only. */
export const textOf = ({ message, url }: SharedContent): string =>
  [message, message?.includes(url ?? '') ? undefined : url].filter(Boolean).join('\n');
