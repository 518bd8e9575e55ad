import type { ErrorBody, Quote } from 'App/services/records';
import { formatPrice } from 'App/ui/text/formatPrice';

/** The check of one period, as `useLoaded` tells of it. */
export interface Check {
  data: Quote | null;
  isLoading: boolean;
  isFailed: boolean;
  refusal: ErrorBody | null;
}

/** What the app knows about the price for the chosen period. */
export type Offer =
  | { kind: 'none' | 'running' | 'failed' }
  | { kind: 'refused'; refusal: ErrorBody }
  /** `isChecked`: the period was chosen on this page, not before it. */
  | { kind: 'quote'; quote: Quote; isChecked: boolean };

/**
 * `firstQuote` came with the car, for the period with which the page was opened. Once the member has chosen another period,
 * only the check of that one counts: after a failed check there is no price, as the first would be wrong.
 */
export function offerOf(firstQuote: Quote | null | undefined, check: Check | null): Offer {
  if (!check) return firstQuote ? { kind: 'quote', quote: firstQuote, isChecked: false } : { kind: 'none' };
  if (check.isLoading) return { kind: 'running' };
  if (check.refusal) return { kind: 'refused', refusal: check.refusal };
  return check.data ? { kind: 'quote', quote: check.data, isChecked: true } : { kind: 'failed' };
}

const REASONS = ['booking_exists', 'not_available'] as const;

/** Why the car can't be booked, if it is a reason that the page explains in its own way. */
export const reasonOf = ({ errors }: ErrorBody) => REASONS.find((reason) => reason === errors?.[0]);

/** Somebody else has the car then. */
export const isTaken = (offer: Offer) =>
  offer.kind === 'refused' && reasonOf(offer.refusal) === 'not_available';

/** The host doesn't offer the car for all of these days. The member may still ask for it. */
export const isOutsideAvailability = (offer: Offer) =>
  offer.kind === 'quote' && offer.quote.isOutOfAvailability === true;

/** The total. After a reduction `struck` is the usual one. */
export function totalOf({ slashedPrice, grossAmount, totalAmount, currency }: Quote) {
  return slashedPrice
    ? { amount: formatPrice(slashedPrice.totalAmount, currency), struck: formatPrice(grossAmount, currency) }
    : { amount: formatPrice(totalAmount, currency) };
}
