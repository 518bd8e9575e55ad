import { first } from './first';
import { more } from './more';

export const en = { ...first, ...more };

export type TextKey = keyof typeof en;

/**
 * What `t()` and `tKey` take. A key that the code writes out, or puts together from known parts, must exist: else people
 * read the key. A plain `string` passes, as it may be a finished text, such as a service's message.
 */
export type KnownKey<Key extends string> = Key extends TextKey
  ? Key
  : Extract<TextKey, Key> extends never
    ? TextKey
    : Key;
