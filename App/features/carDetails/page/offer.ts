import type { ErrorBody, Quote } from 'App/services/records';
import { formatPrice } from 'App/ui/text/formatPrice';

/** What became of the check of one period. */
export interface Check {
  data: Quote | null;
  isLoading: boolean;
  isFailed: boolean;
  refusal: ErrorBody | null;
}

/** What is known of the price for the period that is chosen now. */
export type Offer =
  | { kind: 'none' | 'running' | 'failed' }
  | { kind: 'refused'; refusal: ErrorBody }
  /** `isChecked`: for a period that was chosen on this page. */
  | { kind: 'quote'; quote: Quote; isChecked: boolean };

/**
 * A price belongs to the period that it was asked for. The car comes with one for the period that led here; as soon as
 * another is chosen only its own check counts, and one that fails leaves no price.
 */
export function offerOf(loaded: Quote | null | undefined, check: Check | null): Offer {
  if (!check) return loaded ? { kind: 'quote', quote: loaded, isChecked: false } : { kind: 'none' };
  if (check.isLoading) return { kind: 'running' };
  if (check.refusal) return { kind: 'refused', refusal: check.refusal };
  return check.data ? { kind: 'quote', quote: check.data, isChecked: true } : { kind: 'failed' };
}

const REASONS = ['booking_exists', 'not_available'] as const;

/** Why the car can't be had, as far as the page has an answer to it. */
export const reasonOf = ({ errors }: ErrorBody) => REASONS.find((reason) => reason === errors?.[0]);

/** The total, with the one that it replaces. */
export function totalOf({ slashedPrice, grossAmount, totalAmount, currency }: Quote) {
  return slashedPrice
    ? { amount: formatPrice(slashedPrice.totalAmount, currency), struck: formatPrice(grossAmount, currency) }
    : { amount: formatPrice(totalAmount, currency) };
}
