/*
 * Reads and decides on the reservations of a host's cars, and handles the account and sums of the
 * payout, all through `core`. A decision answers with `ChangedBooking`, while lists and details
 * are read as `Reservation`, so the two answers are not interchangeable.
 */
import { list, maybe } from 'App/base/shape';
import { unread } from '../answer';
import { type Clients, path } from '../clients';
import {
  ChangedBooking,
  type Id,
  PayoutAccount,
  PayoutSummary,
  type Report,
  RequestsCounts,
  Reservation,
} from '../records';

/**
 * Carries the id itself, because the path of both patch calls names no reservation.
 */
type Decision = { id: Id; status: string; reason?: string | null };

/** The host's bookings, and the money they earn. */
export const reservationOperations = ({ core }: Clients) => ({
  getReservation: () => core.get(list(Reservation), 'reservation'),
  patchReservation: (decision: Decision) => core.patch(ChangedBooking, 'reservation', decision),
  /** The service tells a listing's bookings from a single one by the uuid in the query. */
  getListingReservation: (query: { uuid: string; page?: number }) =>
    core.get(list(Reservation), path`reservation/${query.uuid}`, query),
  // The same request as `patchReservation`, so a change to one is likely due in the other.
  patchListingReservation: (decision: Decision) => core.patch(ChangedBooking, 'reservation', decision),
  // Sends no query, and therefore reads a single record where `getListingReservation` reads a
  // list.
  getReservationDetails: (id: Id) => core.get(Reservation, path`reservation/${id}`),
  getRequestsCounts: () => core.get(RequestsCounts, 'reservation/requests/count'),
  reportReservation: (report: Report & { id: Id }) =>
    core.post(unread, path`reservation/${report.id}/report`, report),
  hostReview: (review: { bookingId: Id; rating: number; review?: string }) =>
    core.post(unread, path`reservation/${review.bookingId}/review`, review),
  addPayout: (account: PayoutAccount) => core.post(unread, 'payout/account', account),
  /** Nothing while the member has none. */
  getPayout: () => core.get(maybe(PayoutAccount), 'payout/account'),
  getPayoutDetails: () => core.get(PayoutSummary, 'payout'),
});
