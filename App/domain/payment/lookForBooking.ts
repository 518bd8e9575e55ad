import { local } from 'App/base/time';
import { type Look, lookTwice, OUTCOME_UNKNOWN } from 'App/requests/sendOrLook';
import { api } from 'App/services/api';
import type { Booking, BookingStatus } from 'App/services/records';
import { OpenRequest, type Trip } from './openRequests';
import { rememberPayment } from './rememberPayment';

/** While a booking has one of these, nobody else can book the car for that time. */
const RESERVES_CAR: readonly BookingStatus[] = ['accepted', 'requested', 'processing'];

const isSameMoment = (one: string, other: string) => local(one).isSame(local(other));

/** Looks among the guest's bookings for one of this trip, to find out whether a request without an answer has arrived. */
export const lookForBooking =
  ({ listingUUID, requestStartAt, requestEndAt }: Trip): Look<Booking> =>
  async () => {
    const bookings = await api.getRent();
    if (!bookings.ok) return OUTCOME_UNKNOWN;
    const booking = bookings.data.find(
      ({ listing, status, ...period }) =>
        listing.uuid === listingUUID &&
        RESERVES_CAR.includes(status) &&
        isSameMoment(period.requestStartAt, requestStartAt) &&
        isSameMoment(period.requestEndAt, requestEndAt),
    );
    return booking ? { kind: 'done', data: booking } : null;
  };

/** The payment that the booking is waiting for, if any. */
export const openPaymentOf = ({ status, paymentIntent }: Booking) =>
  status === 'processing' ? paymentIntent : undefined;

/**
 * For a request that was still open when the app was closed: if there is a booking that has to be paid, the device keeps
 * its payment, and the banner on the home page leads there.
 */
export async function findOpenPayment(trip: Trip): Promise<void> {
  const found = await lookTwice(lookForBooking(trip));
  // No answer about the bookings: the request stays stored, and the next start of the app looks again.
  if (found && found.kind !== 'done') return;
  if (found && openPaymentOf(found.data)) await rememberPayment(found.data.id);
  await OpenRequest.remove();
}
