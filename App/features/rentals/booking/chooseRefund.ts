import { openRoute } from 'App/navigation/openRoute';
import type { Booking } from 'App/services/records';
import type { RefundMethodParams } from '../params';

/** The page that this opens sends the request, with the guest's choice of where the money goes back to. */
export const chooseRefund = (
  booking: Booking,
  values: RefundMethodParams['values'],
  page: RefundMethodParams['page'],
): void =>
  openRoute('RefundMethodScreen', {
    data: booking.paymentIntent?.paymentMethod,
    price: booking.netAmount,
    values,
    item: booking,
    page,
  });
