import type { BookingLine } from 'App/services/records';
import type { ServiceHours, ServiceKind } from './DeliveryPickupServices';

const SLUGS = { delivery: 'car-drop-off', pickup: 'car-pick-up' } as const satisfies Record<
  ServiceKind,
  string
>;

export interface ServicePrice {
  total: number;
  /** Before the discount. */
  slashed?: number;
}

/** Nothing is charged before the address is known. */
export function servicePrice(lines: readonly BookingLine[], kind: ServiceKind): ServicePrice {
  const amountOf = (slug: string) => lines.find((line) => line.slug === slug)?.amount;
  const fee = amountOf(`${SLUGS[kind]}-fee`);
  const discounted = amountOf(`${SLUGS[kind]}-discount-fee`);
  if (fee === undefined) return { total: 0 };
  return discounted ? { total: discounted, slashed: fee } : { total: fee };
}

/** Which service the period leaves out, and when it is there; null when both can be had. */
export function closedService({ pickup, dropoff, operationTime }: ServiceHours) {
  if (pickup && dropoff) return null;
  const service = !pickup && !dropoff ? 'additional_services' : pickup ? 'car_delivery' : 'car_pickup';
  return { service, hours: pickup ? operationTime?.dropoff : operationTime?.pickup } as const;
}
