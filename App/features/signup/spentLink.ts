import type { ErrorBody } from 'App/services/records';

/** Whether a one-time link is refused because it has served its time. */
export const isSpent = (refusal: ErrorBody | null) => refusal?.errors?.[0] === 'token_expired';
