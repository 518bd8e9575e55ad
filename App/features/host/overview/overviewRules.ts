import { local } from 'App/base/time';
import { isUpcoming } from 'App/domain/booking/bookingStatus';
import type { Reservation } from 'App/services/records';
import type { MyCarsSliceState } from 'App/state/myCars';

type HostView = 'reservations' | 'waiting' | 'failed' | 'introduction';

/**
 * What the host tab shows. The introduction is for members without a car, so it must not appear when the cars only failed
 * to load. `isKnown`: the cars were loaded before, and a member without one sees no spinner at each visit.
 */
export function hostView(
  { list, fetching, error }: Pick<MyCarsSliceState, 'list' | 'fetching' | 'error'>,
  isKnown: boolean,
): HostView {
  if (list.length > 0) return 'reservations';
  if (fetching !== false && (error || !isKnown)) return 'waiting';
  return error ? 'failed' : 'introduction';
}

/** Days in which a host can still open an ended trip, to review its guest or to report something. */
const SHOWN_AFTER_END = 7;

const hasJustEnded = ({ status, bookingEndAt }: Reservation) =>
  status === 'completed' && local(bookingEndAt).isAfter(local().subtract(SHOWN_AFTER_END, 'day'));

/** Else the host would wait for a guest who is not coming. */
const isCalledOff = ({ status, requestStartAt }: Reservation) =>
  status === 'cancelled' && local(requestStartAt).isAfter(local());

const endOf = ({ bookingEndAt }: Reservation) => bookingEndAt ?? '';

/** A tab counts what is still to do. */
export const countOf = (list: readonly Reservation[]) =>
  list.filter(({ status }) => status !== 'completed' && status !== 'cancelled').length;

/** The host's bookings, sorted into the two tabs. */
export const reservationsByTab = (list: readonly Reservation[]) => ({
  new: list.filter(({ tag }) => tag === 'new-request'),
  accepted: [
    ...list.filter((one) => isUpcoming(one) || isCalledOff(one)),
    ...list.filter(hasJustEnded).sort((a, b) => endOf(b).localeCompare(endOf(a))),
  ],
});
