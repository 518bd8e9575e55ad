import type { ErrorBody } from 'App/services/records';
import type { Message } from '../messages';

/** It is put into the caller's language when it is sent. */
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
