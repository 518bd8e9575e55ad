import { type Instant, local } from 'App/base/time';
import { useAppSelector } from 'App/state';

/** The screen or campaign that somebody came from. Each step hands it on, and the last one reports it to analytics. */
export interface SignUpEvent {
  screen?: string;
  dealUUID?: string;
}

/** A deal without an expiry never ends. In its last 24 hours a deal counts as expired already. */
export function hasDealExpired(expiry: string | null, now?: Instant): boolean {
  return expiry !== null && local(expiry).diff(local(now), 'day') < 1;
}

export const withDeal = (event: SignUpEvent | null | undefined, dealUUID: string): SignUpEvent | null =>
  dealUUID ? { ...event, dealUUID } : (event ?? null);

/** The deal that a link brought, or an empty text once it has expired, and the event that names the deal. */
export function useDeal(event: SignUpEvent | null | undefined) {
  const { data, expiryDate } = useAppSelector(({ registration }) => registration);
  const deal = hasDealExpired(expiryDate) ? '' : (data?.dealUUID ?? '');
  return { deal, logEvent: withDeal(event, deal) };
}
