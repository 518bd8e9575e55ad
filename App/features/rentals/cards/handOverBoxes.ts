/*
 * Turns a booking into titled boxes of places, by rules that depend on the country. Indonesia gets
 * at most one box, and none when no address is known. Any other country, also an undefined one,
 * follows the Malaysian rules, which fall back on the place of the car and so give at least one
 * box.
 */
import { getAdditionalServicesDetails, getBookingAddresses } from 'App/domain/booking/bookingAddresses';
import { placeOfCar } from 'App/domain/booking/bookingPlaces';
import type { Booking, CountryCode } from 'App/services/records';

type Place = NonNullable<Booking['deliveryAddress']>;

/** Titles and labels are translation keys. */
export interface HandOverBox {
  title: string;
  rows: { label?: string; place: Place }[];
}

const box = (title: string, ...rows: HandOverBox['rows']): HandOverBox => ({ title, rows });

function inIndonesia({ pickupDropoffAddress, deliveryAddress }: Booking): HandOverBox[] {
  const ofDriver = getBookingAddresses(pickupDropoffAddress);
  // Addresses from `pickupDropoffAddress` come first. The delivery address counts only when there
  // are none, and without either the list stays empty.
  const places = ofDriver.length || !deliveryAddress ? ofDriver : [deliveryAddress];
  return places.length ? [box('pickup_drop_off_details', ...places.map((place) => ({ place })))] : [];
}

function inMalaysia({ pickupDropoffAddress, listing }: Booking): HandOverBox[] {
  const { deliverTo, pickUpAt } = getAdditionalServicesDetails(pickupDropoffAddress);
  const atCar = { label: 'location', place: placeOfCar(listing) };
  const delivery = deliverTo && { label: 'deliver_to', place: deliverTo };
  const pickUp = pickUpAt && { label: 'pickup_at', place: pickUpAt };
  // Both must be tested before either alone, or the second address would be lost. With only
  // `deliverTo`, the guest brings the car back to its own place, so `atCar` fills the other box.
  if (delivery && pickUp) return [box('delivery_details', delivery, pickUp)];
  if (delivery) return [box('delivery_details', delivery), box('self_drop_off', atCar)];
  if (pickUp) return [box('self_collect', atCar), box('delivery_details', pickUp)];
  return [box('self_collect_dropoff', atCar)];
}

/** Where the car changes hands, at the start and at the end. */
export const handOverBoxes = (booking: Booking, country: CountryCode | undefined): HandOverBox[] =>
  country === 'ID' ? inIndonesia(booking) : inMalaysia(booking);
