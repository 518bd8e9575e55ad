/*
 * Translates the choices of the checkout into the fields the service expects. The insurance is
 * named for every country, but the rest splits: Indonesia sends one service with both addresses,
 * any other country a list of addons. Addresses go out as ids only.
 */
import type { AvailabilityCheck, CountryCode } from 'App/services/records';
import type { AddOnSelection, CheckoutParams } from './params';

type Choices = Pick<CheckoutParams, 'selectedCdw' | 'addOn' | 'delivery' | 'pickup'>;
type Wishes = Pick<AvailabilityCheck, 'deliveryId' | 'driverDuration' | 'addons'> & {
  insurancePackage: string;
};

/**
 * A package chosen as an object is named by its slug. Of the plain values only 'super' gives the
 * extra protection; 'basic' and no choice at all both give the basic one.
 */
function packageOf(chosen: Choices['selectedCdw']): string {
  if (typeof chosen === 'object') return chosen.slug;
  return chosen === 'super' ? 'extra-protection' : 'basic-protection';
}

/**
 * Without a service nothing is added, even if addresses are left over from an earlier one.
 * Addresses not chosen yet stay undefined and so vanish in JSON. The duration counts only with a
 * driver.
 */
function serviceOf(addOn: AddOnSelection | undefined): Partial<Wishes> {
  if (!addOn || addOn.type === 'no-addon') return {};
  const { type, pickupAddress, dropOffAddress, addOnPolicy } = addOn;
  return {
    deliveryId: {
      type,
      pickupAddress: pickupAddress?.id,
      dropOffAddress: dropOffAddress?.id,
      geofenceId: addOnPolicy?.geofenceId,
    },
    driverDuration: type === 'with-driver' ? addOn.driverDuration : undefined,
  };
}

/**
 * The names are seen from the car: a delivery to the guest is its drop-off. With neither address
 * the list is empty, not undefined.
 */
function carAddonsOf({ delivery, pickup }: Choices): Wishes['addons'] {
  return [
    ...(delivery ? [{ deliveryId: delivery.id, type: 'car-drop-off' as const }] : []),
    ...(pickup ? [{ deliveryId: pickup.id, type: 'car-pick-up' as const }] : []),
  ];
}

/** What the guest has chosen beside the car, as both the check of a price and the booking request say it. */
export const wishesOf = (country: CountryCode | undefined, choices: Choices): Wishes => ({
  insurancePackage: packageOf(choices.selectedCdw),
  ...(country === 'ID' ? serviceOf(choices.addOn) : { addons: carAddonsOf(choices) }),
});
