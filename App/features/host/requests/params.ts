/*
 * Names what `BookingDetailsScreen` must be opened with: the booking's id.
 */
import type { Id } from 'App/services/records';

export interface ReservationParams {
  bookingId: Id;
}
