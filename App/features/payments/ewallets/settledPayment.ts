import type { Translate } from 'App/base/translations/Translator';
import { announceBooking } from 'App/domain/payment/announceBooking';
import type { ReportPayment } from 'App/domain/payment/params';
import { forgetPayment } from 'App/domain/payment/rememberPayment';
import { openRoute } from 'App/navigation/openRoute';
import type { BookingProgress, Id } from 'App/services/records';

/**
 * Tells the guest that the payment has arrived, and opens their bookings. Without `report` the payment stays on the
 * device: the banner on the home page finds it there, and reports it.
 */
export async function finishPaid(
  bookingId: Id,
  progress: BookingProgress,
  report: ReportPayment | undefined,
): Promise<void> {
  announceBooking(progress);
  if (report) {
    report(progress);
    await forgetPayment(bookingId);
  }
  openRoute('RentScreen');
}

/** Names the reason when the service does. */
export const failedPaymentText = (t: Translate, { errorMessage, message }: BookingProgress) =>
  t('ewallet_payment_failed', { value: errorMessage || message || '' }).replace(/ {2,}/g, ' ');
