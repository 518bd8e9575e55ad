import { t } from 'App/base/translations/Translator';
import { ActivePaymentIntent } from 'App/domain/payment/ActivePaymentIntent';
import { reportPaid } from 'App/domain/payment/AnalyticUtils';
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

/** Milliseconds for which the result of a check covers the page. */
const RESULT_DURATION = 2900;

const isUnpaid = (status: PaymentIntent['status']) => status === 'pending' || status === 'processing';

/** Reads a payment, one request at a time, and keeps it on the device for the banner until it is paid or cancelled. */
function usePaymentStatus(uuid: string) {
  const running = useRef<ReturnType<typeof api.getPaymentIntent>>(undefined);
  /** Without this flag, an older answer that comes late would store a payment that has ended. */
  const hasEnded = useRef(false);

  const updateStored = async (intent: PaymentIntent) => {
    if (hasEnded.current) return;
    if (isUnpaid(intent.status)) return ActivePaymentIntent.set(intent);
    if (intent.status === 'succeeded') reportPaid(intent, 'virtual-account');
    return endPayment();
  };
  const endPayment = () => {
    hasEnded.current = true;
    return ActivePaymentIntent.remove();
  };
  const request = async () => {
    const answer = await api.getPaymentIntent(uuid);
    if (answer.ok) await updateStored(answer.data);
    return answer;
  };
  const readStatus = () => {
    running.current ??= request().finally(() => {
      running.current = undefined;
    });
    return running.current;
  };
  return { readStatus, endPayment };
}

/** The result of the latest check while it is shown. After a payment that has ended, the guest's bookings open. */
function useResult() {
  const isFocused = useIsFocused();
  const [result, setResult] = useState<PaymentIntent['status'] | null>(null);
  useEffect(() => {
    if (!result || !isFocused) return undefined;
    const leaveResult = () => (isUnpaid(result) ? setResult(null) : openRoute('RentScreen'));
    const timer = setTimeout(leaveResult, RESULT_DURATION);
    return () => clearTimeout(timer);
  }, [result, isFocused]);
  return [result, setResult] as const;
}

/** The payment by a bank transfer: its details, its state, and how to cancel its booking. */
export function usePayment(uuid: string) {
  const { readStatus, endPayment } = usePaymentStatus(uuid);
  const [result, setResult] = useResult();
  const intent = useLoaded(readStatus, uuid);
  const check = useSubmit({ send: readStatus, onDone: ({ status }) => setResult(status) });
  const cancel = useSubmit({
    send: async () => {
      const id = intent.data?.booking?.id ?? intent.data?.entityId ?? '';
      // The money may have arrived a moment ago, or an earlier cancellation whose answer was lost.
      const look: Look<{ isPaid: boolean }> = async () => {
        const answer = await readStatus();
        if (!answer.ok) return OUTCOME_UNKNOWN;
        const { status } = answer.data;
        return isUnpaid(status) ? null : { kind: 'done', data: { isPaid: status === 'succeeded' } };
      };
      const send = async () => {
        const answer = await api.cancelBooking({ id, reason: 'cancel-from-pi' });
        if (!answer.ok) return answer;
        await endPayment();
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
    const answer = await readStatus();
    if (answer.ok && answer.data.status === 'succeeded') setResult('succeeded');
  };
  // The guest transfers the money in their bank's app, so the answer may be new each time they come back.
  useKeepFresh(checkQuietly, { evenCovered: true });

  return { intent, result, check, cancel };
}
