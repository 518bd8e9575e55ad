import type { Id } from 'App/services/records';
import { useAppDispatch } from 'App/state';
import PaymentActions from 'App/state/payment';
import { useGoBack } from 'App/ui/useGoBack';
import { useIsHere } from 'App/ui/useIsHere';
import { useSubmit } from 'App/ui/useSubmit';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';

/**
 * The member's means of payment, read at each visit. Who came from a checkout without any goes back there with the
 * first one.
 */
export function useSavedMethods(isCheckout: boolean) {
  const dispatch = useAppDispatch();
  const [isFailed, setFailed] = useState(false);
  const hadNone = useRef(false);
  const isHere = useIsHere();
  const leave = useRef(useGoBack());
  leave.current = useGoBack();

  const load = useCallback(async () => {
    const outcome = await dispatch(PaymentActions.paymentListRequest());
    if (outcome.kind === 'cancelled') return;
    setFailed(outcome.kind !== 'done');
    if (outcome.kind !== 'done') return;
    const { length } = outcome.data;
    if (isCheckout && hadNone.current && length === 1 && isHere()) leave.current?.();
    hadNone.current ||= length === 0;
  }, [dispatch, isCheckout]);
  useFocusEffect(
    useCallback(() => {
      void load();
    }, [load]),
  );

  const choose = useSubmit({ send: (id: Id) => dispatch(PaymentActions.paymentDefaultRequest(id)) });
  const unlink = useSubmit({ send: (id: Id) => dispatch(PaymentActions.paymentUnlinkRequest(id)) });
  return { isFailed, load, choose: choose.submit, unlink: unlink.submit };
}
