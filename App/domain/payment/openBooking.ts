import { api } from 'App/services/api';
import type { Booking } from 'App/services/records';
import { isAskedForBy } from './followBooking';
import type { Wish } from './openRequest';
import { rememberPayment } from './rememberPayment';

type Payment = NonNullable<Booking['paymentIntent']>;

/**
 * The guest's own booking of this car for this time, when it waits for a payment of that kind: it exists where the
 * answer to the request was lost.
 */
export async function openBooking(request: Wish, isMeant: (payment: Payment) => boolean) {
  const bookings = await api.getRent();
  if (!bookings.ok) return undefined;
  const isWished = isAskedForBy(request);
  return bookings.data.find(
    (booking) =>
      isWished(booking) &&
      booking.status === 'processing' &&
      booking.paymentIntent !== undefined &&
      isMeant(booking.paymentIntent),
  );
}

/** One that was begun by another way to pay holds the car: the banner then leads back to it. */
export async function rememberOther(request: Wish): Promise<void> {
  const other = await openBooking(request, () => true);
  if (other) await rememberPayment(other.id);
}
