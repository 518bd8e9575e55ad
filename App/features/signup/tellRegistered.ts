/*
 * Reports a new account through both analytics calls and, after an Apple sign-up, starts
 * forgetting the stored name without waiting for it.
 */
import { streamEvent, logEvent as tell } from 'App/services/analytics';
import { forgetAppleName } from './appleName';
import type { SignUpEvent } from './deal';

/** Once an account exists. */
export function tellRegistered(logEvent: SignUpEvent | null | undefined, provider: string | undefined): void {
  tell({ key: 'registered', data: logEvent }, ['firebase']);
  // Spreading a null or undefined logEvent adds nothing, so the event then holds its type alone.
  streamEvent({ data: { type: 'registered', ...logEvent } });
  if (provider === 'apple') void forgetAppleName();
}
