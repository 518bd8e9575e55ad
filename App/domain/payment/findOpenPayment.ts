import { lookTwice } from 'App/requests/sendOrLook';
import { lookForBooking, openPaymentOf } from './lookForBooking';
import { OpenRequest, type Wish } from './openRequest';
import { rememberPayment } from './rememberPayment';

/** The app was closed before a booking was answered: its guest must find the way to the payment all the same. */
export async function findOpenPayment(wish: Wish): Promise<void> {
  const found = await lookTwice(lookForBooking(wish));
  // Nobody knows: the next start looks again.
  if (found && found.kind !== 'done') return;
  if (found && openPaymentOf(found.data)) await rememberPayment(found.data.id);
  await OpenRequest.remove();
}
