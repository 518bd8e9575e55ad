import { presentSignIn } from 'App/services/session';
import { openBooking } from './openBooking';
import { OpenRequest, type Wish } from './openRequest';
import { rememberPayment } from './rememberPayment';

/** Milliseconds: the request may still have been on its way when the app was closed. */
const LOOKS = [0, 3000];

/** The app was closed before a booking was answered: its guest must find the way to the payment all the same. */
export async function findOpenPayment(wish: Wish): Promise<void> {
  const isPresent = presentSignIn();
  for (const wait of LOOKS) {
    await new Promise((resolve) => setTimeout(resolve, wait));
    const booking = await openBooking(wish, () => true);
    if (!isPresent()) return;
    if (!booking) continue;
    await rememberPayment(booking.id);
    break;
  }
  await OpenRequest.remove();
}
