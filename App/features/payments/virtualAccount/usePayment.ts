import { t } from 'App/base/translations/Translator';
import { ActivePaymentIntent } from 'App/domain/payment/ActivePaymentIntent';
import { reportPaid } from 'App/domain/payment/AnalyticUtils';
import { type Standing, standingOf } from 'App/domain/payment/standing';
import { openRoute } from 'App/navigation/openRoute';
import { type Look, OUTCOME_UNKNOWN, sendOrLook } from 'App/requests/sendOrLook';
import { useKeepFresh } from 'App/requests/useKeepFresh';
import { useLoaded } from 'App/requests/useLoaded';
import { useSubmit } from 'App/requests/useSubmit';
import { api } from 'App/services/api';
import type { PaymentIntent } from 'App/services/records';
import { tellNextScreen } from 'App/ui/windows/flashMessage';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

/** Milliseconds for which the result of a check covers the page. */
const RESULT_DURATION = 2900;

/** Reads a payment, one request at a time, and keeps it on the device for the banner until it is paid or has ended. */
function usePaymentStatus(uuid: string) {
  const [newest, setNewest] = useState<PaymentIntent | null>(null);
  const running = useRef<ReturnType<typeof api.getPaymentIntent>>(undefined);
  /** Without this flag, an older answer that comes late would store a payment that has ended. */
  const hasEnded = useRef(false);

  const updateStored = async (intent: PaymentIntent) => {
    if (hasEnded.current) return;
    const standing = standingOf(intent.status);
    if (standing === 'open') return ActivePaymentIntent.set(intent);
    if (standing === 'paid') reportPaid(intent, 'virtual-account');
    return endPayment();
  };
  const endPayment = () => {
    hasEnded.current = true;
    return ActivePaymentIntent.remove();
  };
  const request = async () => {
    const answer = await api.getPaymentIntent(uuid);
    if (!answer.ok) return answer;
    setNewest(answer.data);
    await updateStored(answer.data);
    return answer;
  };
  const readStatus = () => {
    running.current ??= request().finally(() => {
      running.current = undefined;
    });
    return running.current;
  };
  return { newest, readStatus, endPayment };
}

/** The result of the latest check while it is shown. After a payment that has arrived, the guest's bookings open. */
function useResult(refNo: string | undefined) {
  const isFocused = useIsFocused();
  const [result, setResult] = useState<'open' | 'paid' | null>(null);
  useEffect(() => {
    if (!result || !isFocused) return undefined;
    const leaveResult = () => (result === 'open' ? setResult(null) : openRoute('RentScreen', { refNo }));
    const timer = setTimeout(leaveResult, RESULT_DURATION);
    return () => clearTimeout(timer);
  }, [result, isFocused]);
  /** An ended payment needs no result: the page itself says so. */
  const showResult = (standing: Standing) => {
    if (standing !== 'ended') setResult(standing);
  };
  return [result, showResult] as const;
}

/** The payment by a bank transfer: its details, its state, and how to cancel its booking. */
export function usePayment(uuid: string) {
  const { newest, readStatus, endPayment } = usePaymentStatus(uuid);
  const [result, showResult] = useResult(newest?.booking?.refNo);
  const { isLoading, load } = useLoaded(readStatus, uuid);
  const check = useSubmit({ send: readStatus, onDone: ({ status }) => showResult(standingOf(status)) });
  const cancel = useSubmit({
    send: async () => {
      const id = newest?.booking?.id ?? newest?.entityId ?? '';
      // The money may have arrived a moment ago, or an earlier cancellation whose answer was lost.
      const look: Look<{ isPaid: boolean }> = async () => {
        const answer = await readStatus();
        if (!answer.ok) return OUTCOME_UNKNOWN;
        const standing = standingOf(answer.data.status);
        return standing === 'open' ? null : { kind: 'done', data: { isPaid: standing === 'paid' } };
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
      if (isPaid) return showResult('paid');
      openRoute('AppTab');
      tellNextScreen(t('rent_cancelled_status_label'), 'success');
    },
  });

  const checkQuietly = async () => {
    const answer = await readStatus();
    if (answer.ok && standingOf(answer.data.status) === 'paid') showResult('paid');
  };
  // The guest transfers the money in their bank's app, so the answer may be new each time they come back.
  useKeepFresh(checkQuietly, { evenCovered: true });

  return { intent: newest, isLoading, load, result, check, cancel };
}
