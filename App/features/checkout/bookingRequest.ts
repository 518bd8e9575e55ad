import type { PaymentType } from 'App/domain/payment/paymentTypes';
import type { Instants } from 'App/domain/period/bookingPeriod';
import type { AvailabilityCheck, BookingRequest, CountryCode, Id, Position } from 'App/services/records';
import type { AddOnSelection, CheckoutParams } from './params';

type Choices = Pick<CheckoutParams, 'selectedCdw' | 'addOn' | 'delivery' | 'pickup'>;
type Extras = Pick<AvailabilityCheck, 'deliveryId' | 'driverDuration' | 'addons'> & {
  insurancePackage: string;
};

function packageOf(chosen: Choices['selectedCdw']): string {
  if (typeof chosen === 'object') return chosen.slug;
  return chosen === 'super' ? 'extra-protection' : 'basic-protection';
}

function serviceOf(addOn: AddOnSelection | undefined): Partial<Extras> {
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

function carAddonsOf({ delivery, pickup }: Choices): Extras['addons'] {
  return [
    ...(delivery ? [{ deliveryId: delivery.id, type: 'car-drop-off' as const }] : []),
    ...(pickup ? [{ deliveryId: pickup.id, type: 'car-pick-up' as const }] : []),
  ];
}

/** What the guest has chosen in addition to the car: the same fields in the request for a price and for a booking. */
export const extrasOf = (country: CountryCode, choices: Choices): Extras => ({
  insurancePackage: packageOf(choices.selectedCdw),
  ...(country === 'ID' ? serviceOf(choices.addOn) : { addons: carAddonsOf(choices) }),
});

interface BookingDetails {
  country: CountryCode;
  params: Choices & Pick<CheckoutParams, 'item'>;
  instants: Instants;
  promoId: Id | null;
  position: Position | null;
  paymentType: PaymentType;
  /** The card or wallet to charge. Undefined when the guest chooses it on the next page, or the booking is free. */
  paymentMethodId?: Id;
}

/** The body of the request that books the car. The pages for banks and e-wallets add the chosen one. */
export function bookingRequestOf({
  country,
  params,
  instants,
  promoId,
  position,
  paymentType,
  paymentMethodId,
}: BookingDetails): BookingRequest {
  const { addons, ...extras } = extrasOf(country, params);
  return {
    listingUUID: params.item.uuid,
    ...instants,
    ...extras,
    userPromoUUID: promoId,
    ...(addons?.length && { addons }),
    ...(position && { location: { type: 'Point', coordinates: [position.lng, position.lat] } }),
    paymentType,
    ...(paymentMethodId !== undefined && { paymentMethodId }),
  };
}
