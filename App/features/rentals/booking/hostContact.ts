import { contactOf } from 'App/domain/booking/contact';
import { isUpcoming } from 'App/domain/booking/isUpcoming';
import type { Booking } from 'App/services/records';

/** A guest reaches the host from the host's yes until the car is back. */
export const hostContact = (booking: Booking) =>
  isUpcoming(booking) ? contactOf(booking.listing.user) : undefined;
