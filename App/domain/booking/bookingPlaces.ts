import type { TextKey } from 'App/base/translations/en';
import type { Address, Booking, CountryCode, Reservation } from 'App/services/records';
import { ADDON_TYPES } from './bookingPriceRules';

interface BookedPlace {
  label?: TextKey;
  text: string;
  address: Partial<Address>;
}

export interface PlaceBlock {
  title: TextKey;
  places: BookedPlace[];
  /** Only Korvi can change what was agreed. */
  isFixed?: boolean;
}

type ServiceAddresses = Booking['pickupDropoffAddress'];

const findAddress = (rows: ServiceAddresses, wanted: ServiceAddresses[number]['type']) =>
  rows.find(({ type }) => type === wanted)?.delivery;

/** Indonesia, with a driver: where the trip begins, then where it ends. Empty unless both are known. */
export function getBookingAddresses(rows: ServiceAddresses) {
  const [pickUp, dropOff] = [findAddress(rows, 'pick-up'), findAddress(rows, 'drop-off')];
  return pickUp && dropOff ? ([pickUp, dropOff] as const) : [];
}

/** Malaysia: where the car is brought to the guest, and where it is fetched. Without an address the guest drives. */
export const getAdditionalServicesDetails = (rows: ServiceAddresses = []) => ({
  deliverTo: findAddress(rows, 'car-drop-off'),
  pickUpAt: findAddress(rows, 'car-pick-up'),
});

const joinTexts = (separator: string, ...texts: (string | undefined)[]) =>
  texts.filter(Boolean).join(separator);

function placeOf(label: TextKey, address: Partial<Address>, separator = ' '): BookedPlace {
  return { label, text: joinTexts(separator, address.addressLine1, address.addressLine2), address };
}

/** The address of the car, as its guest may read it. A host who hides it tells the guest in person. */
export const placeOfCar = ({ location }: Booking['listing']): Partial<Address> =>
  location.disableLocation ? { addressLine2: location.addressLine2 } : location;

/** Where the guest gets the car and gives it back, as the guest reads it. */
export function bookingPlaces(booking: Booking, country: CountryCode): PlaceBlock[] {
  if (country !== 'MY') return indonesianPlaces(booking);
  const { status, listing, pickupDropoffAddress } = booking;
  if (status === 'cancelled' || status === 'pending_refund') return [];
  const car = placeOfCar(listing);
  return malaysianPlaces(pickupDropoffAddress, {
    collect: placeOf('location', car),
    dropOff: { label: 'location', text: car.addressLine2 ?? '', address: car },
  });
}

/** The same for the host, who in Malaysia reads the full address of the car, and no advice to ask Korvi for changes. */
export function reservationPlaces(reservation: Reservation, country: CountryCode): PlaceBlock[] {
  if (country !== 'MY') return indonesianPlaces(reservation);
  const { status, listing, pickupDropoffAddress } = reservation;
  if (status === 'cancelled') return [];
  const address = listing.location;
  const { name, addressLine1, addressLine2 } = address;
  const blocks = malaysianPlaces(pickupDropoffAddress, {
    collect: { label: 'location', text: addressLine2 ?? '', address },
    dropOff: { label: 'location', text: joinTexts(', ', name, addressLine1, addressLine2), address },
  });
  return blocks.map(({ title, places }) => ({ title, places }));
}

function indonesianPlaces({ meta, deliveryAddress, pickupDropoffAddress }: Booking): PlaceBlock[] {
  if (meta?.bookingAddon?.slug === ADDON_TYPES.WITH_DRIVER) {
    const [pickUp, dropOff] = getBookingAddresses(pickupDropoffAddress);
    if (!pickUp || !dropOff) return [];
    const places = [placeOf('pickup_address', pickUp, ', '), placeOf('drop_off_address', dropOff, ', ')];
    return [{ title: 'pickup_drop_off_details', places, isFixed: true }];
  }
  if (!deliveryAddress) return [];
  const { name, addressLine1, addressLine2 } = deliveryAddress;
  const text = joinTexts(', ', name, addressLine1, addressLine2);
  return [{ title: 'booking_details_pickup_dropoff_label', places: [{ text, address: deliveryAddress }] }];
}

/** `car`: its place, for a guest who collects the car or drops it off there. */
function malaysianPlaces(
  services: ServiceAddresses,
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
