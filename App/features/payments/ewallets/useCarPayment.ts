import { useT } from 'App/base/translations/Translator';
import type { EWalletPaymentParams } from 'App/domain/payment/params';
import { forgetPayment, rememberPayment } from 'App/domain/payment/rememberPayment';
import { openRoute } from 'App/navigation/openRoute';
import { api } from 'App/services/api';
import { showMessage } from 'App/ui/windows/flashMessage';
import { useEffect, useRef } from 'react';
import { failedPaymentText, finishPaid } from './settledPayment';
import { type PaymentFinding, useStatusChecks } from './statusChecks';

/** For bookings of this `source` the page gives up when the last check still finds the payment open. */
const SOURCE_WITH_LIMIT = 'grab';

/** Checks the payment of a booked car. Leaves the page when it has gone through or failed. */
export function useCarPayment(
  { booking, checkPayment, onAddPaymentAnalyticEvent }: EWalletPaymentParams,
  goBack: () => void,
) {
  const t = useT();
  const { id, source } = booking;
  const warn = (message: string) => showMessage({ message, type: 'danger' });

  /** Storing the payment needs an answer of the service, which may fail: so each check that finds it open tries again. */
  const remembering = useRef(Promise.resolve());
  const remember = () => {
    if (!checkPayment) remembering.current = rememberPayment(id);
  };
  useEffect(remember, []);

  const readStatus = async (isLast: boolean, isCurrent: () => boolean): Promise<PaymentFinding> => {
    // Otherwise the payment could be stored after it was forgotten.
    await remembering.current;
    const { ok, status, data } = await api.getBookingStatus(id);
    if (!isCurrent()) return 'unknown';
    if (!ok) {
      warn(t(status === null ? 'network_error' : 'booking_status_unknown'));
      return 'unknown';
    }
    if (data.status === 'processing') {
      if (!isLast || source !== SOURCE_WITH_LIMIT) {
        remember();
        return 'open';
      }
      warn(t('checkout_trouble'));
      openRoute('AppTab');
    } else if (data.status === 'accepted' || data.status === 'requested') {
      await finishPaid(id, data, onAddPaymentAnalyticEvent);
    } else {
      warn(failedPaymentText(t, data));
      await forgetPayment(id);
      goBack();
    }
    return 'ended';
  };
  return useStatusChecks(readStatus);
}
