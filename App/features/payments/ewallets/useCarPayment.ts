import { useT } from 'App/base/translations/Translator';
import type { EWalletPaymentParams } from 'App/domain/payment/params';
import { forgetPayment, rememberPayment } from 'App/domain/payment/rememberPayment';
import { sayBooked } from 'App/domain/payment/sayBooked';
import { openRoute } from 'App/navigation/openRoute';
import { api } from 'App/services/api';
import { type FlashMessageType, showMessage } from 'App/ui/windows/flashMessage';
import { useEffect, useRef } from 'react';
import { paymentFailed } from './paymentFailed';
import type { Finding } from './statusChecks';
import { useStatusChecks } from './useStatusChecks';

/** Bookings of this partner are given up when the payment stays open. */
const IMPATIENT = 'grab';

/** Watches the payment of a car's booking until it is settled, and leaves the screen then. */
export function useCarPayment(
  { booking, checkPayment, ...params }: EWalletPaymentParams,
  goBack: () => void,
) {
  const t = useT();
  const { id, source } = booking;
  const say = (message: string, type: FlashMessageType = 'danger') => showMessage({ message, type });

  /** Where the way back could not be kept when the booking was made, each later moment is another chance. */
  const remembering = useRef(Promise.resolve());
  const remember = () => {
    if (!checkPayment) remembering.current = rememberPayment(id);
  };
  useEffect(remember, []);

  const ask = async (isLast: boolean, isCurrent: () => boolean): Promise<Finding> => {
    await remembering.current;
    const { ok, status, data } = await api.getBookingStatus(id);
    if (!isCurrent()) return 'unknown';
    if (!ok) {
      say(t(status === null ? 'network_error' : 'booking_status_unknown'));
      return 'unknown';
    }
    if (data.status === 'processing') {
      if (!isLast || source !== IMPATIENT) {
        remember();
        return 'open';
      }
      say(t('checkout_trouble'));
      openRoute('AppTab');
    } else if (data.status === 'accepted' || data.status === 'requested') {
      sayBooked(data);
      if (params.onAddPaymentAnalyticEvent) {
        params.onAddPaymentAnalyticEvent(data);
        await forgetPayment(id);
      }
      openRoute('RentScreen');
    } else {
      say(paymentFailed(t, data));
      await forgetPayment(id);
      goBack();
    }
    return 'ended';
  };
  return useStatusChecks(ask);
}
