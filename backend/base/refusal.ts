import type { ErrorBody } from 'App/services/records';
import type { Kind, Message } from './messages';

/** An answer that says no. The message is put into the caller's language when it is sent. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    override readonly message: Message,
    readonly more: ErrorBody & Record<string, unknown>,
  ) {
    super(message);
  }
}

/** `throw refuse(422, 'The code is incorrect', { errors: ['invalid_otp'] })` */
export const refuse = (status: number, message: Message, more: ErrorBody & Record<string, unknown> = {}) =>
  new Refusal(status, message, more);

/** The record that was asked for. Without one, the answer is "404 Not Found". */
export function found<T>(record: T | null | undefined, what: Kind): T {
  if (record === null || record === undefined) throw refuse(404, `${what} not found`);
  return record;
}

/** A text that the request must carry. */
export function text(body: Record<string, unknown>, field: string): string {
  const value = body[field];
  if (typeof value === 'string' && value.trim()) return value;
  throw refuse(422, 'Something is missing', { errors: [field] });
}

const LONGEST = 255;

/** A text that may be missing, but is no longer than the app's own fields allow. */
export function shortText(body: Record<string, unknown>, field: string): string {
  const value = body[field];
  if (typeof value !== 'string') return '';
  if (value.length <= LONGEST) return value;
  throw refuse(422, 'This text is too long', { errors: [field] });
}
