import { setStringAsync } from 'expo-clipboard';
import type { SharedContent } from './types';

/** Message and address in one text, for receivers that take only that. */
export const textOf = ({ message, url }: SharedContent): string =>
  [message, message?.includes(url ?? '') ? undefined : url].filter(Boolean).join('\n');

export async function copyText(text: string): Promise<void> {
  if (!(await setStringAsync(text))) throw new Error('The text could not be copied');
}
