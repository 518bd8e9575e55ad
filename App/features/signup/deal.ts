import { type Instant, local } from 'App/base/time';
import { useAppSelector } from 'App/state';

/** Which screen or campaign somebody came from; travels through the sign-up and is logged at its end. */
export interface SignUpEvent {
  screen?: string;
  dealUUID?: string;
}

/** A deal without an expiry lasts. On its last day it doesn't count any more. */
export function hasDealExpired(expiry: string | null, now?: Instant): boolean {
  return expiry !== null && local(expiry).diff(local(now), 'day') < 1;
}

export const withDeal = (event: SignUpEvent | null | undefined, dealUUID: string): SignUpEvent | null =>
  dealUUID ? { ...event, dealUUID } : (event ?? null);

/** The deal that a link brought, as long as it counts, and the sign-up's event with it. */
export function useDeal(event: SignUpEvent | null | undefined) {
  const { data, expiryDate } = useAppSelector(({ registration }) => registration);
  const deal = hasDealExpired(expiryDate) ? '' : (data?.dealUUID ?? '');
  return { deal, logEvent: withDeal(event, deal) };
}
