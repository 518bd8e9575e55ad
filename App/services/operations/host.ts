/*
 * Lets hosts manage their cars, the days these are available and the reservations made for them,
 * all through `core`. Changes to a car name it in the path, while decisions on a reservation name
 * it in the body. Most answers are read with a shape; where `unread` stands, callers get no typed
 * content.
 */
import { list } from 'App/base/shape';
import { unread } from '../answer';
import { type Clients, path } from '../clients';
import {
  ChangedBooking,
  ChangedListing,
  HostListing,
  type Id,
  type ListingChange,
  type Report,
  RequestsCounts,
  Reservation,
} from '../records';

/**
 * The id must be in here, because both patch calls go to the bare 'reservation' path.
 */
type Decision = { id: Id; status: string; reason?: string | null };

export const hostOperations = ({ core }: Clients) => ({
  getMyCars: () => core.get(list(HostListing), 'listings'),
  // `change` is sent whole, so its uuid is in the path and in the body.
  patchListingData: (change: ListingChange) =>
    core.patch(ChangedListing, path`listings/${change.uuid}`, change),
  addDates: (range: { uuid: string; startDate: string; endDate: string }) =>
    core.post(ChangedListing, path`listings/${range.uuid}/availability`, range),
  // Needs the id of the availability entry itself; the dates given to `addDates` do not identify
  // it.
  deleteDate: ({ uuid, id }: { uuid: string; id: Id }) =>
    core.delete(ChangedListing, path`listings/${uuid}/availability/${id}`),
  deleteListing: ({ uuid }: { uuid: string }) => core.post(unread, path`listings/delete-requests/${uuid}`),
  getReservation: () => core.get(list(Reservation), 'reservation'),
  patchReservation: (decision: Decision) => core.patch(ChangedBooking, 'reservation', decision),
  /** The service tells a listing's bookings from a single one by the uuid in the query. */
  getListingReservation: (query: { uuid: string; page?: number }) =>
    core.get(list(Reservation), path`reservation/${query.uuid}`, query),
  // Makes the same call as `patchReservation`: the listing plays no part in the decision.
  patchListingReservation: (decision: Decision) => core.patch(ChangedBooking, 'reservation', decision),
  // Its path has the form of `getListingReservation`, but without a query, so the answer is read
  // as one record and not as a list.
  getReservationDetails: (id: Id) => core.get(Reservation, path`reservation/${id}`),
  getRequestsCounts: () => core.get(RequestsCounts, 'reservation/requests/count'),
  reportReservation: (report: Report & { id: Id }) =>
    core.post(unread, path`reservation/${report.id}/report`, report),
  // `bookingId` picks the path and also stays in the body.
  hostReview: (review: { bookingId: Id; rating: number; review?: string }) =>
    core.post(unread, path`reservation/${review.bookingId}/review`, review),
});
