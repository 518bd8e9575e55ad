import { useT } from 'App/base/translations/Translator';
import { countryOf } from 'App/domain/car/countryOf';
import { draftNames, forgetDraft } from 'App/requests/drafts';
import { useSubmit } from 'App/requests/useSubmit';
import { api } from 'App/services/api';
import type { CountryCode } from 'App/services/records';
import type { Outcome } from 'App/services/refusal';
import { useAppDispatch } from 'App/state';
import badge from 'App/state/badge';
import listing from 'App/state/listing';
import rent from 'App/state/rent';
import { useState } from 'react';
import { callOffBooking } from '../actions/callOff';
import { hasLateFee } from '../actions/cancelRules';
import type { RefundMethodParams } from '../params';

export type RefundWay = 'wallet' | 'payment';
/**
 * What the guest is told in the end. "account": the money goes to their payout account, as they had paid by bank transfer.
 * "first": an earlier request had arrived already, and the choice in that one counts. "late": they cancelled in the last 24
 * hours, and get back what is left after the fee for one day.
 */
export type TakenWay = RefundWay | 'account' | 'first' | 'late';

export const isTransfer = (method: RefundMethodParams['data']) => Boolean(method?.metadata?.originalBankCode);

/**
 * Where the money can go. The wallet in the app holds ringgit, and what was paid from it can only go back there. `country`
 * is where the guest is: in Indonesia nobody can see their wallet.
 */
export function refundWays(
  { item, data }: Pick<RefundMethodParams, 'item' | 'data'>,
  country: CountryCode | undefined,
): RefundWay[] {
  if (countryOf(item.listing.pricing) === 'ID') return ['payment'];
  if (data?.channel === 'wallet') return ['wallet'];
  return country === 'ID' ? ['payment'] : ['wallet', 'payment'];
}

/** Sends the guest's choice for the refund. With `page` "cancel" the same request cancels the booking. */
export function useRefund({ data, values, item, page }: RefundMethodParams) {
  const t = useT();
  const dispatch = useAppDispatch();
  const [chosen, setChosen] = useState<TakenWay>();
  const cancels = page !== 'refund';
  const [hasFee, setHasFee] = useState(cancels && hasLateFee(item));
  const { isSending, submit } = useSubmit({
    send: async (way: RefundWay): Promise<Outcome<TakenWay>> => {
      let isLate = false;
      if (cancels) {
        // The last day before the trip may have begun, or the host accepted, since the page was opened.
        const now = await api.getBooking(item.id);
        if (!now.ok) return { kind: 'failed', message: t('refund_not_sent') };
        isLate = hasLateFee(now.data);
        if (isLate && !hasFee) {
          setHasFee(true);
          return { kind: 'failed', message: t('refund_fee_now') };
        }
      }
      const request = { ...values, refundToWallet: way === 'wallet' };
      const outcome = await callOffBooking(request, cancels ? api.cancelBooking : api.refundBooking);
      if (outcome.kind !== 'done') return outcome;
      dispatch(badge.badgeReset('pendingRefundCount'));
      forgetDraft(draftNames.reason(item.id));
      if (cancels) {
        dispatch(rent.rentRemove(item));
        // The car can be booked again, so the list of cars to explore is read anew.
        dispatch(listing.listingRequest({ page: 1 }));
      }
      const taken = way === 'payment' && isTransfer(data) ? 'account' : way;
      return { kind: 'done', data: outcome.data === 'earlier' ? 'first' : isLate ? 'late' : taken };
    },
    onDone: setChosen,
    onRefused: ({ errors, message }, say) => {
      const isTooLate = cancels && errors?.[0] === 'cancel_3_hours_booking';
      say((isTooLate && message) || t('refund_failed'));
    },
  });
  /** `hasFee`: cancelling now costs the fee for one day. `chosen` is set once the back end has accepted the choice. */
  return { isSending, submit, cancels, hasFee, chosen };
}
