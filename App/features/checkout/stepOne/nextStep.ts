import type { CountryCode, Listing } from 'App/services/records';
import type { AddOnSelection } from '../params';
import type { CarServices, ServiceKind } from '../services/carServices';

type Car = Pick<Listing, 'allowDelivery' | 'allowDriver' | 'allowBookingWithoutDriver'>;

/** Adds the drop-off address to a delivery: the car is fetched where it was brought. */
export function completeAddOn(chosen: AddOnSelection): AddOnSelection {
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
  isAddressRefused: boolean;
}

/** What the guest still has to choose before NEXT: "addOn" in Indonesia, a service without an address in Malaysia. */
export function missingFor(
  country: CountryCode,
  car: Car,
  { addOn, services, isAddressRefused }: Choices,
): 'addOn' | ServiceKind | undefined {
  if (country === 'ID') return isIncomplete(car, addOn) ? 'addOn' : undefined;
  return (['delivery', 'pickup'] as const).find(
    (kind) => services[kind].selected && (isAddressRefused || !services[kind].data),
  );
}
