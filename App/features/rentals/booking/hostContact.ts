import { isUpcoming } from 'App/features/hostRequests/isUpcoming';
import type { Booking } from 'App/services/records';
import { contactOf } from '../contact';

/** A guest reaches the host from the host's yes until the car is back. */
export const hostContact = (booking: Booking) =>
  isUpcoming(booking) ? contactOf(booking.listing.user) : undefined;
