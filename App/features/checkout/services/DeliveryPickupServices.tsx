import type { Address, Quote } from 'App/services/records';

export type ServiceKind = 'delivery' | 'pickup';

export interface ServiceChoice {
  selected: boolean;
  data?: Address;
}

/** Which service the period allows, and their daily hours, as pairs of "HH:mm". */
export interface ServiceHours {
  pickup: boolean;
  dropoff: boolean;
  operationTime?: { pickup: readonly [string, string]; dropoff: readonly [string, string] };
}

export interface DeliveryPickupServicesProps {
  allowDelivery?: boolean;
  carDelivery: ServiceChoice;
  carPickup: ServiceChoice;
  addonEnable: ServiceHours;
  pricing: Quote;
  /** The last price was refused for an address. */
  error?: boolean;
  toggleSelection: (kind: ServiceKind) => void;
  setAddress: (kind: ServiceKind, address: Address | undefined) => void;
}

/** Malaysia: the car is brought to the guest, and fetched again. */
export function DeliveryPickupServices(_: DeliveryPickupServicesProps) {
  return null;
}
