import { isUpcoming } from 'App/features/hostRequests/isUpcoming';
import type { Reservation } from 'App/services/records';

/** What the host's two tabs show. */
export const reservationsByTab = (list: readonly Reservation[]) => ({
  new: list.filter(({ tag }) => tag === 'new-request'),
  accepted: list.filter(isUpcoming),
});
