import { type Clients, path } from '../clients';
import type { PayoutAccount, PayoutSummary, RequestsCounts, Reservation, Review } from '../records';

type Id = string | number;
type Decision = { id: Id; status: string; reason?: string | null };

/** The host's bookings, and the money they earn. */
export const reservationOperations = ({ core }: Clients) => ({
  getReservation: () => core.get<Reservation[]>('reservation'),
  patchReservation: (decision: Decision) => core.patch<Reservation>('reservation', decision),
  /** The service tells a listing's bookings from a single one by the uuid in the query. */
  getListingReservation: (query: { uuid: string; page?: number }) =>
    core.get<Reservation[]>(path`reservation/${query.uuid}`, query),
  patchListingReservation: (decision: Decision) => core.patch<Reservation>('reservation', decision),
  getReservationDetails: (id: Id) => core.get<Reservation>(path`reservation/${id}`),
  getRequestsCounts: () => core.get<RequestsCounts>('reservation/requests/count'),
  reportReservation: (report: { id: Id; [field: string]: unknown }) =>
    core.post(path`reservation/${report.id}/report`, report),
  hostReview: (review: { bookingId: Id; rating: number; review?: string }) =>
    core.post<Review>(path`reservation/${review.bookingId}/review`, review),
  addPayout: (account: PayoutAccount) => core.post('payout/account', account),
  getPayout: () => core.get<PayoutAccount>('payout/account'),
  getPayoutDetails: () => core.get<PayoutSummary>('payout'),
});
