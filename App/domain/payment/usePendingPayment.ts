import { useIsHere } from 'App/requests/useIsHere';
import { useKeepFresh } from 'App/requests/useKeepFresh';
import { api } from 'App/services/api';
import { useEffect, useState } from 'react';
import { ActivePaymentIntent } from './ActivePaymentIntent';
import { askPayment, isOpen, type PaymentState } from './pendingPayment';
import { reportPaid } from './reportPaid';
import { sayBooked } from './sayBooked';

/** Milliseconds. */
const NEXT_CHECK = 30_000;

/** The payment that the member has begun and not finished, asked about while its screen is in view. */
export function usePendingPayment(): PaymentState | null {
  const [open, setOpen] = useState<PaymentState | null>(null);
  const isHere = useIsHere();
  const check = async () => {
    const stored = await ActivePaymentIntent.get();
    const state = stored && (await askPayment(api, stored));
    // The next screen asks by itself. What could not be asked about stays as it was.
    if (!isHere() || (stored && !state)) return;
    const isOver = state && !isOpen(state);
    setOpen(isOver ? null : state);
    if (!isOver) return;
    if (state.detail.status === 'succeeded') {
      reportPaid(state.detail, state.kind);
      if (state.detail.booking) sayBooked(state.detail.booking);
    }
    await ActivePaymentIntent.remove();
  };
  const checkNow = useKeepFresh(check, { onVisit: check, every: NEXT_CHECK });
  useEffect(() => ActivePaymentIntent.onStored(checkNow), [checkNow]);
  return open;
}
