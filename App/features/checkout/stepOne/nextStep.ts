import type { CountryCode, Listing, Quote } from 'App/services/records';
import type { AddOnSelection } from '../params';
import type { ServiceKind } from '../services/DeliveryPickupServices';
import type { CarServices } from './carServices';

type Car = Pick<Listing, 'allowDelivery' | 'allowDriver' | 'allowBookingWithoutDriver'>;

/** As the guest reported it. A car that is delivered is fetched where it was brought. */
export function keptAddOn(chosen: AddOnSelection): AddOnSelection {
  if (chosen.type !== 'with-delivery') return chosen;
  const { type, pickupAddress, addOnPolicy } = chosen;
  return { type, isDelivery: true, pickupAddress, dropOffAddress: pickupAddress, addOnPolicy };
}

function isIncomplete(car: Car, addOn: AddOnSelection | undefined): boolean {
  if (!(car.allowDelivery || car.allowDriver) || !addOn || addOn.type === 'no-addon') return false;
  const { pickupAddress, dropOffAddress, driverDuration, isDelivery } = addOn;
  return !(pickupAddress && dropOffAddress && (driverDuration || isDelivery));
}

interface Choices {
  addOn?: AddOnSelection;
  services: CarServices;
  /** The last price was refused for an address. */
  isAddressRefused: boolean;
}

/** What is still missing of the choices: the Indonesian add-on's details, or a Malaysian service's address. */
export function missingFor(
  country: CountryCode | undefined,
  car: Car,
  { addOn, services, isAddressRefused }: Choices,
): 'addOn' | ServiceKind | undefined {
  if (country === 'ID') return isIncomplete(car, addOn) ? 'addOn' : undefined;
  return (['delivery', 'pickup'] as const).find(
    (kind) => services[kind].selected && (isAddressRefused || !services[kind].data),
  );
}

/** What insurance packages are reckoned on. */
export const tripPriceOf = ({ bookingLines }: Quote): number =>
  bookingLines
    .filter(({ slug }) => slug === 'rental-fee' || slug === 'driver-delivery-fee')
    .reduce((sum, { amount }) => sum + amount, 0);

export type NoteName = 'place' | 'dates' | 'driver' | 'rate';

/** What the guest should know about this car before going on. */
export function notesOn(
  car: Car,
  { isOutOfAvailability }: Pick<Quote, 'isOutOfAvailability'>,
  country: CountryCode | undefined,
  acceptanceRate: number | undefined,
): NoteName[] {
  const notes: Record<NoteName, boolean> = {
    place: true,
    dates: isOutOfAvailability === true,
    driver: country === 'ID' && car.allowDriver === true && car.allowBookingWithoutDriver !== true,
    // None at all says nothing about the host yet.
    rate: Boolean(acceptanceRate) && Number(acceptanceRate) < 50,
  };
  return (Object.keys(notes) as NoteName[]).filter((name) => notes[name]);
}
