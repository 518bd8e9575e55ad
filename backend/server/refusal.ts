import type { ErrorBody } from 'App/services/records';

export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly body: ErrorBody & Record<string, unknown>,
  ) {
    super(body.message);
  }
}

/** `throw refuse(422, 'The car is taken', { errors: ['not_available'] })` */
export const refuse = (status: number, message: string, more: ErrorBody & Record<string, unknown> = {}) =>
  new Refusal(status, { message, ...more });
