import { local } from 'App/base/time';
import { isUpcoming } from 'App/domain/booking/isUpcoming';
import type { Reservation } from 'App/services/records';

/** Days in which a host can still come back to a trip, to review its guest or to report something. */
const AFTERWARDS = 7;

const hasJustEnded = ({ status, bookingEndAt }: Reservation) =>
  status === 'completed' && local(bookingEndAt).isAfter(local().subtract(AFTERWARDS, 'day'));

const endOf = ({ bookingEndAt }: Reservation) => bookingEndAt ?? '';

/** What the host's two tabs show. */
export const reservationsByTab = (list: readonly Reservation[]) => ({
  new: list.filter(({ tag }) => tag === 'new-request'),
  accepted: [
    ...list.filter(isUpcoming),
    ...list.filter(hasJustEnded).sort((a, b) => endOf(b).localeCompare(endOf(a))),
  ],
});
