import { openRoute } from 'App/navigation/openRoute';
import type { Booking } from 'App/services/records';
import type { RefundMethodParams } from '../params';

/** Opens the page where the guest chooses where the money goes. That page also sends `values`. */
export function openRefundChoice(
  booking: Booking,
  values: RefundMethodParams['values'],
  page: RefundMethodParams['page'],
): void {
  const { paymentIntent, netAmount: price } = booking;
  openRoute('RefundMethodScreen', { data: paymentIntent?.paymentMethod, price, values, item: booking, page });
}
