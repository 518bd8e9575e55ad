import { useIsHere } from 'App/requests/useIsHere';
import { useKeepFresh } from 'App/requests/useKeepFresh';
import { useSubmit } from 'App/requests/useSubmit';
import type { Id } from 'App/services/records';
import { useAppDispatch } from 'App/state';
import PaymentActions from 'App/state/payment';
import { useGoBack } from 'App/ui/pages/useGoBack';
import { useRef, useState } from 'react';

/**
 * The member's saved cards, read at each visit of the page. A guest who comes from the checkout and adds their first card
 * is led back there.
 */
export function useSavedMethods(isCheckout: boolean) {
  const dispatch = useAppDispatch();
  const [isLoading, setLoading] = useState(true);
  const [isFailed, setFailed] = useState(false);
  /** What the last answer held, to find out which card was added since. */
  const known = useRef<readonly Id[]>(undefined);
  const isHere = useIsHere();
  const goBack = useGoBack();
  const leave = useRef(goBack);
  leave.current = goBack;

  const read = async () => {
    const outcome = await dispatch(PaymentActions.paymentListRequest());
    if (outcome.kind !== 'done') return outcome.kind;
    setFailed(false);
    const earlier = known.current;
    known.current = outcome.data.map(({ id }) => id);
    if (!isCheckout || !earlier) return outcome.kind;
    const added = outcome.data.find(({ id, type }) => type === 'card' && !earlier.includes(id));
    // A guest who adds a card during the checkout wants to pay with that one.
    if (added && !added.isPrimary) await dispatch(PaymentActions.paymentDefaultRequest(added.id));
    if (earlier.length === 0 && outcome.data.length === 1 && isHere()) leave.current?.();
    return outcome.kind;
  };
  const load = async () => {
    setLoading(true);
    const kind = await read();
    setLoading(false);
    if (kind === 'failed' || kind === 'refused') setFailed(true);
  };
  useKeepFresh(read, { onVisit: load });

  const choose = useSubmit({ send: (id: Id) => dispatch(PaymentActions.paymentDefaultRequest(id)) });
  const unlink = useSubmit({ send: (id: Id) => dispatch(PaymentActions.paymentUnlinkRequest(id)) });
  const isWaiting = isLoading || choose.isSending || unlink.isSending;
  return { isWaiting, isFailed, load, choose: choose.submit, unlink: unlink.submit };
}
