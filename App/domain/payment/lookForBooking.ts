import { local } from 'App/base/time';
import { type Look, OUTCOME_UNKNOWN } from 'App/requests/sendOrLook';
import { api } from 'App/services/api';
import type { Booking, BookingStatus } from 'App/services/records';
import type { Wish } from './openRequest';

const HOLDS: readonly BookingStatus[] = ['accepted', 'requested', 'processing'];

const isSame = (one: string, other: string) => local(one).isSame(local(other));

/** Finds the guest's own booking of this car for this time: it is there when only the answer to the request got lost. */
export const lookForBooking =
  ({ listingUUID, requestStartAt, requestEndAt }: Wish): Look<Booking> =>
  async () => {
    const bookings = await api.getRent();
    if (!bookings.ok) return OUTCOME_UNKNOWN;
    const booking = bookings.data.find(
      ({ listing, status, ...period }) =>
        listing.uuid === listingUUID &&
        HOLDS.includes(status) &&
        isSame(period.requestStartAt, requestStartAt) &&
        isSame(period.requestEndAt, requestEndAt),
    );
    return booking ? { kind: 'done', data: booking } : null;
  };

/** The payment that a booking waits for. */
export const openPaymentOf = ({ status, paymentIntent }: Booking) =>
  status === 'processing' ? paymentIntent : undefined;
