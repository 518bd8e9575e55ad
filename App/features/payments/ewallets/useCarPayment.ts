import { useT } from 'App/base/translations/Translator';
import type { EWalletPaymentParams } from 'App/domain/payment/params';
import { rememberPayment } from 'App/domain/payment/rememberPayment';
import { openRoute } from 'App/navigation/openRoute';
import { api } from 'App/services/api';
import { showMessage, tellNextScreen } from 'App/ui/windows/flashMessage';
import { useEffect, useRef } from 'react';
import { type PaymentFinding, useStatusChecks } from './statusChecks';
import { useSettlement } from './useSettlement';

/** For bookings of this `source` the page gives up when the last check still finds the payment open. */
const SOURCE_WITH_LIMIT = 'grab';

/** Checks the payment of a booked car, until it has gone through or failed. */
export function useCarPayment(params: EWalletPaymentParams) {
  const t = useT();
  const { booking, checkPayment } = params;
  const { settle, ended } = useSettlement(params);

  /** Storing the payment needs an answer of the service, which may fail: so each check that finds it open tries again. */
  const remembering = useRef(Promise.resolve());
  const remember = () => {
    if (!checkPayment) remembering.current = rememberPayment(booking.id);
  };
  useEffect(remember, []);

  const readStatus = async (isLast: boolean, isCurrent: () => boolean): Promise<PaymentFinding> => {
    // Otherwise the payment could be stored after it was forgotten.
    await remembering.current;
    const { ok, status, data } = await api.getBookingStatus(booking.id);
    if (!isCurrent()) return 'unknown';
    if (!ok) {
      const message = t(status === null ? 'network_error' : 'booking_status_unknown');
      showMessage({ message, type: 'danger' });
      return 'unknown';
    }
    if (!(await settle(data))) return 'ended';
    if (!isLast || booking.source !== SOURCE_WITH_LIMIT) {
      remember();
      return 'open';
    }
    tellNextScreen(t('checkout_trouble'), 'danger');
    openRoute('AppTab');
    return 'ended';
  };
  return { ...useStatusChecks(readStatus), ended };
}
