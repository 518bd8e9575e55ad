import { createHash } from 'node:crypto';

/** The same id for the same text, so that what a browser remembers still fits after a restart. */
export function idOf(text: string): string {
  const digits = createHash('sha256').update(text).digest('hex');
  return [0, 8, 12, 16, 20].map((start, index) => digits.slice(start, [8, 12, 16, 20, 32][index])).join('-');
}
