import { bookingPlaces, joined, malaysianPlaces, type PlaceBlock } from 'App/domain/booking/bookingPlaces';
import type { CountryCode, Reservation } from 'App/services/records';

/** Where guest and car meet and part, as the host reads it: their own car hides from others only. */
export function reservationPlaces(reservation: Reservation, country: CountryCode | undefined): PlaceBlock[] {
  if (country !== 'MY') return bookingPlaces(reservation, country);
  const { status, listing, pickupDropoffAddress } = reservation;
  if (status === 'cancelled') return [];
  const address = listing.location;
  const { name, addressLine1, addressLine2 } = address;
  const blocks = malaysianPlaces(pickupDropoffAddress, {
    collect: { label: 'location', text: addressLine2 ?? '', address },
    dropOff: { label: 'location', text: joined(', ', name, addressLine1, addressLine2), address },
  });
  return blocks.map(({ title, places }) => ({ title, places }));
}
