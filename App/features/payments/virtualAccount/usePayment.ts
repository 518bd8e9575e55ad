import { t } from 'App/base/translations/Translator';
import { ActivePaymentIntent } from 'App/domain/payment/ActivePaymentIntent';
import { reportPaid } from 'App/domain/payment/reportPaid';
import { openRoute } from 'App/navigation/openRoute';
import { type Look, OUTCOME_UNKNOWN, sendOrLook } from 'App/requests/sendOrLook';
import { useKeepFresh } from 'App/requests/useKeepFresh';
import { useLoaded } from 'App/requests/useLoaded';
import { useSubmit } from 'App/requests/useSubmit';
import { api } from 'App/services/api';
import type { PaymentIntent } from 'App/services/records';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

/** How long the page shows what a check has brought. */
const RESULT_TIME = 2900;

/** The money may still come. */
const isUnpaid = (status: PaymentIntent['status']) => status === 'pending' || status === 'processing';

/** Asks how a payment stands, once at a time, and keeps the open one on the device until it ends. */
function useStatus(uuid: string) {
  const running = useRef<ReturnType<typeof api.getPaymentIntent>>(undefined);
  /** Paid or cancelled: an answer that comes later must not bring it back. */
  const isOver = useRef(false);

  const follow = async (intent: PaymentIntent) => {
    if (isOver.current) return;
    if (isUnpaid(intent.status)) return ActivePaymentIntent.set(intent);
    if (intent.status === 'succeeded') reportPaid(intent, 'virtual-account');
    return end();
  };
  const end = () => {
    isOver.current = true;
    return ActivePaymentIntent.remove();
  };
  const look = async () => {
    const answer = await api.getPaymentIntent(uuid);
    if (answer.ok) await follow(answer.data);
    return answer;
  };
  const ask = () => {
    running.current ??= look().finally(() => {
      running.current = undefined;
    });
    return running.current;
  };
  return { ask, end };
}

/** What the latest check has found, for as long as it shows. A payment that has ended leads to the bookings. */
function useResult() {
  const isFocused = useIsFocused();
  const [result, setResult] = useState<PaymentIntent['status'] | null>(null);
  useEffect(() => {
    if (!result || !isFocused) return undefined;
    const goOn = () => (isUnpaid(result) ? setResult(null) : openRoute('RentScreen'));
    const timer = setTimeout(goOn, RESULT_TIME);
    return () => clearTimeout(timer);
  }, [result, isFocused]);
  return [result, setResult] as const;
}

export function usePayment(uuid: string) {
  const { ask, end } = useStatus(uuid);
  const [result, setResult] = useResult();
  const intent = useLoaded(ask, uuid);
  const check = useSubmit({ send: ask, onDone: ({ status }) => setResult(status) });
  const cancel = useSubmit({
    send: async () => {
      const id = intent.data?.booking?.id ?? intent.data?.entityId ?? '';
      // The money may have arrived a moment ago, or an earlier cancellation whose answer was lost.
      const look: Look<{ isPaid: boolean }> = async () => {
        const now = await ask();
        if (!now.ok) return OUTCOME_UNKNOWN;
        const { status } = now.data;
        return isUnpaid(status) ? null : { kind: 'done', data: { isPaid: status === 'succeeded' } };
      };
      const send = async () => {
        const answer = await api.cancelBooking({ id, reason: 'cancel-from-pi' });
        if (!answer.ok) return answer;
        await end();
        return { ...answer, data: { isPaid: false } };
      };
      return sendOrLook(send, look, true);
    },
    onDone: ({ isPaid }) => {
      if (isPaid) return setResult('succeeded');
      openRoute('AppTab');
      showFlashMessage(t('rent_cancelled_status_label'), 'success');
    },
  });

  const checkQuietly = async () => {
    const answer = await ask();
    if (answer.ok && answer.data.status === 'succeeded') setResult('succeeded');
  };
  // The transfer is made in the bank's app.
  useKeepFresh(checkQuietly, { evenCovered: true });

  return { intent, result, check, cancel };
}
