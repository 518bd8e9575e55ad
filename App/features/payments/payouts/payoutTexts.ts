/*
 * Turns a payout's booking dates and its status into the period text and colour that stand for it
 * on screen.
 */
import { local } from 'App/base/time';
import type { Payout } from 'App/services/records';
import { Colors } from 'App/ui/theme/Colors';

const day = (instant: string) => local(instant).format('DD MMM YYYY');

/** "12 Mar 2022 - 14 Mar 2022" */
export function payoutPeriod({ requestStartAt, requestEndAt }: NonNullable<Payout['booking']>) {
  // With either date missing there is no text at all, rather than half a range.
  return requestStartAt && requestEndAt ? `${day(requestStartAt)} - ${day(requestEndAt)}` : undefined;
}

export const payoutColour = (status: string) => (status === 'pending' ? Colors.pending : Colors.accepted);
