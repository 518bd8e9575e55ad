import { local } from 'App/base/time';
import { type Look, OUTCOME_UNKNOWN } from 'App/requests/sendOrLook';
import { api } from 'App/services/api';
import type { Booking } from 'App/services/records';
import type { Trip } from './openRequests';
import { standingOf } from './standing';

/** Whether nobody else can book the car for that time. */
const reservesCar = ({ status }: Booking) => standingOf(status) !== 'ended' && status !== 'pending_refund';

const isSameMoment = (one: string, other: string) => local(one).isSame(local(other));

/** Looks among the guest's bookings for one of this trip, to find out whether a request without an answer has arrived. */
export const lookForBooking =
  ({ listingUUID, requestStartAt, requestEndAt }: Trip): Look<Booking> =>
  async () => {
    const bookings = await api.getRent();
    if (!bookings.ok) return OUTCOME_UNKNOWN;
    const booking = bookings.data.find(
      (known) =>
        known.listing.uuid === listingUUID &&
        reservesCar(known) &&
        isSameMoment(known.requestStartAt, requestStartAt) &&
        isSameMoment(known.requestEndAt, requestEndAt),
    );
    return booking ? { kind: 'done', data: booking } : null;
  };
