import { createHash } from 'node:crypto';

/** The same id for the same text: after a restart, the ids that a browser has stored still exist. */
export function idOf(text: string): string {
  const digits = createHash('sha256').update(text).digest('hex');
  return [0, 8, 12, 16, 20].map((start, index) => digits.slice(start, [8, 12, 16, 20, 32][index])).join('-');
}
