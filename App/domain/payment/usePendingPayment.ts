import { api } from 'App/services/api';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { ActivePaymentIntent } from './ActivePaymentIntent';
import { askPayment, isOpen, type PaymentState } from './pendingPayment';
import { reportPaid } from './reportPaid';
import { sayBooked } from './sayBooked';

const NEXT_CHECK = 30_000;

/** The payment that the member has begun and not finished, asked about while its screen is in view. */
export function usePendingPayment(): PaymentState | null {
  const [open, setOpen] = useState<PaymentState | null>(null);

  useFocusEffect(
    useCallback(() => {
      let isWatching = true;
      let timer: ReturnType<typeof setTimeout>;
      const check = async () => {
        const stored = await ActivePaymentIntent.get();
        const state = stored && (await askPayment(api, stored));
        if (!isWatching) return;
        const isOver = state && !isOpen(state);
        clearTimeout(timer);
        if (stored && !isOver) timer = setTimeout(run, NEXT_CHECK);
        // What could not be asked about stays as it was.
        if (stored && !state) return;
        setOpen(isOver ? null : state);
        if (!isOver) return;
        if (state.detail.status === 'succeeded') {
          reportPaid(state.detail, state.kind);
          if (state.detail.booking) sayBooked(state.detail.booking);
        }
        await ActivePaymentIntent.remove();
      };
      const run = () => void check().catch((error) => console.log('The payment could not be checked', error));
      run();
      const stopListening = ActivePaymentIntent.onStored(run);
      return () => {
        isWatching = false;
        stopListening();
        clearTimeout(timer);
      };
    }, []),
  );
  return open;
}
