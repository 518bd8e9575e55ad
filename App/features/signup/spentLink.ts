import type { ErrorBody } from 'App/services/records';

/** Whether a one-time link is refused because it was used before or is too old. */
export const isSpentLink = (refusal: ErrorBody | null) => refusal?.errors?.[0] === 'token_expired';
