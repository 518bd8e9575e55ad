import type { Booking } from 'App/services/records';
import { contactOf } from '../contact';

/** A guest reaches the host from the host's yes until the car is back. */
export const hostContact = ({ status, listing }: Booking) =>
  status === 'accepted' || status === 'active' ? contactOf(listing.user) : undefined;
