import type { Translate } from 'App/base/translations/Translator';
import { announceBooking } from 'App/domain/payment/announceBooking';
import type { EWalletPaymentParams } from 'App/domain/payment/params';
import { forgetPayment } from 'App/domain/payment/rememberPayment';
import { standingOf } from 'App/domain/payment/standing';
import { openRoute } from 'App/navigation/openRoute';
import type { BookingProgress } from 'App/services/records';
import { useState } from 'react';

/**
 * What becomes of a booking on the page of its payment. `settle` acts on each answer about it, and tells whether the payment
 * is still open. Once it is paid, the guest's bookings open. `ended` is set when it never will be.
 */
export function useSettlement({ booking, onAddPaymentAnalyticEvent: report }: EWalletPaymentParams) {
  const [ended, setEnded] = useState<BookingProgress>();

  const settle = async (progress: BookingProgress): Promise<boolean> => {
    switch (standingOf(progress.status)) {
      case 'open':
        return true;
      case 'ended':
        await forgetPayment(booking.id);
        setEnded(progress);
        return false;
      case 'paid':
        announceBooking(progress);
        // Without `report` the payment stays on the device: the banner on the home page finds it there, and reports it.
        if (report) {
          report(progress);
          await forgetPayment(booking.id);
        }
        openRoute('RentScreen', { refNo: progress.refNo });
        return false;
    }
  };
  return { settle, ended };
}

/** The service's own reason, where it names one: whoever has pressed "Cancel" in the wallet needs no support. */
export const describeEnd = (t: Translate, { errorMessage, message }: BookingProgress): string =>
  errorMessage || message || t('ewallet_payment_failed');
