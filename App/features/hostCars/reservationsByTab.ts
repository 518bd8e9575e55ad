import type { Reservation } from 'App/services/records';
import { BOOKING_STATUS } from 'App/ui/bookingConstants';

const { WAITING_FOR_INSPECTION, ACCEPTED, START_DRIVING, RETURN_CAR } = BOOKING_STATUS;
const UPCOMING: readonly Reservation['status'][] = [
  WAITING_FOR_INSPECTION,
  ACCEPTED,
  START_DRIVING,
  RETURN_CAR,
];

/** What the host's two tabs show. */
export const reservationsByTab = (list: readonly Reservation[]) => ({
  new: list.filter(({ tag }) => tag === 'new-request'),
  accepted: list.filter(({ status }) => UPCOMING.includes(status)),
});
