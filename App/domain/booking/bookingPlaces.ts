import type { Address, Booking, CountryCode } from 'App/services/records';
import { getAdditionalServicesDetails, getBookingAddresses } from './bookingAddresses';
import { ADDON_TYPES } from './bookingPriceRules';

export interface BookedPlace {
  /** Translation key. */
  label?: string;
  text: string;
  address: Partial<Address>;
}

export interface PlaceBlock {
  /** Translation key. */
  title: string;
  places: BookedPlace[];
  /** Only Korvi can change what was agreed. */
  isFixed?: boolean;
}

export const joined = (separator: string, ...parts: (string | undefined)[]) =>
  parts.filter(Boolean).join(separator);

export function placeOf(label: string, address: Partial<Address>, separator = ' '): BookedPlace {
  return { label, text: joined(separator, address.addressLine1, address.addressLine2), address };
}

/** Where the car stands; a host who hides it tells the guest in person. */
export const placeOfCar = ({ location }: Booking['listing']): Partial<Address> =>
  location.disableLocation ? { addressLine2: location.addressLine2 } : location;

/** Where guest and car meet and part. Malaysia brings and fetches cars, Indonesia sends drivers too. */
export function bookingPlaces(booking: Booking, country: CountryCode | undefined): PlaceBlock[] {
  if (country === 'MY') {
    const { status, listing, pickupDropoffAddress } = booking;
    if (status === 'cancelled' || status === 'pending_refund') return [];
    const car = placeOfCar(listing);
    const dropOff = { label: 'location', text: car.addressLine2 ?? '', address: car };
    return malaysianPlaces(pickupDropoffAddress, { collect: placeOf('location', car), dropOff });
  }
  const { meta, deliveryAddress: address, pickupDropoffAddress } = booking;
  if (meta?.bookingAddon?.slug === ADDON_TYPES.WITH_DRIVER) {
    const [pickUp, dropOff] = getBookingAddresses(pickupDropoffAddress);
    if (!pickUp || !dropOff) return [];
    const places = [placeOf('pickup_address', pickUp, ', '), placeOf('drop_off_address', dropOff, ', ')];
    return [{ title: 'pickup_drop_off_details', places, isFixed: true }];
  }
  if (!address) return [];
  const text = joined(', ', address.name, address.addressLine1, address.addressLine2);
  return [{ title: 'booking_details_pickup_dropoff_label', places: [{ text, address }] }];
}

/** `car`: where it stands, as it is written for a guest who fetches it, or brings it back. */
export function malaysianPlaces(
  services: Booking['pickupDropoffAddress'],
  car: Record<'collect' | 'dropOff', BookedPlace>,
): PlaceBlock[] {
  const { deliverTo, pickUpAt } = getAdditionalServicesDetails(services);
  const blocks: PlaceBlock[] = [];
  if (!deliverTo) {
    const title = pickUpAt ? 'self_collect' : 'self_collect_dropoff';
    blocks.push({ title, places: [car.collect] });
  }
  const delivered = [
    ...(deliverTo ? [placeOf('delivery_to', deliverTo)] : []),
    ...(pickUpAt ? [placeOf('pickup_at', pickUpAt)] : []),
  ];
  if (delivered.length) blocks.push({ title: 'delivery_details', places: delivered, isFixed: true });
  if (deliverTo && !pickUpAt) blocks.push({ title: 'self_drop_off', places: [car.dropOff] });
  return blocks;
}
