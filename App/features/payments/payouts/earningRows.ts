/*
 * Flattens the grouped payouts of a summary into one list of rows, so that headings and payouts
 * can be rendered in sequence.
 */
import type { Payout, PayoutSummary } from 'App/services/records';

/** A heading, or a payout below it. */
export type EarningRow = { heading: string } | { payout: Payout };

/**
 * Groups of 2 and 1 payouts give 5 rows: heading, payout, payout, heading, payout. A missing
 * summary gives none.
 */
export const earningRows = (summary: PayoutSummary | null | undefined): EarningRow[] =>
  (summary?.payouts ?? []).flatMap(({ groupBy, data }) => [
    { heading: groupBy },
    ...data.map((payout) => ({ payout })),
  ]);
