import { local } from 'App/base/time';
import type { Instants } from 'App/domain/period/bookingPeriod';
import { unlessDeleted } from 'App/domain/place/keptAddress';
import type { AddonSetting, Address, BookingLine } from 'App/services/records';

/** The services for cars in Malaysia: "delivery" brings the car to the guest, "pickup" fetches it at the end. */
export type ServiceKind = 'delivery' | 'pickup';

export interface ServiceChoice {
  selected: boolean;
  data?: Address;
}

export type CarServices = Readonly<Record<ServiceKind, ServiceChoice>>;

type Hours = readonly [from: string, to: string];

/** Which services are open when the booking starts (`dropoff`) and ends (`pickup`), and their daily hours as "HH:mm". */
export interface ServiceHours {
  pickup: boolean;
  dropoff: boolean;
  operationTime?: { pickup: Hours; dropoff: Hours };
}

export const NO_HOURS: ServiceHours = { pickup: false, dropoff: false };

export function serviceHoursOf(settings: readonly AddonSetting[], instants: Instants): ServiceHours {
  const hoursOf = (type: AddonSetting['type']): Hours | undefined => {
    const found = settings.find((setting) => setting.type === type);
    return found && [found.operationalHourFrom, found.operationalHourTo];
  };
  const [dropoff, pickup] = [hoursOf('car-drop-off'), hoursOf('car-pick-up')];
  if (!dropoff || !pickup) return NO_HOURS;
  const isOpen = ([from, to]: Hours, instant: string) => {
    const time = local(instant).format('HH:mm');
    return from <= time && time <= to;
  };
  return {
    dropoff: isOpen(dropoff, instants.requestStartAt),
    pickup: isOpen(pickup, instants.requestEndAt),
    operationTime: { dropoff, pickup },
  };
}

/** Which service is closed during the booking, and its hours; null when both are open. */
export function closedService({ pickup, dropoff, operationTime }: ServiceHours) {
  if (pickup && dropoff) return null;
  const service = !pickup && !dropoff ? 'additional_services' : pickup ? 'car_delivery' : 'car_pickup';
  return { service, hours: pickup ? operationTime?.dropoff : operationTime?.pickup } as const;
}

/** At first, all services that are offered and open are selected. */
export const initialServices = (hours: ServiceHours, isOffered: boolean): CarServices => ({
  delivery: { selected: isOffered && hours.dropoff },
  pickup: { selected: isOffered && hours.pickup },
});

/** Selects a service or removes it. A car that was delivered is fetched at the same address until the guest changes it. */
export function toggleService({ delivery, pickup }: CarServices, kind: ServiceKind): CarServices {
  return kind === 'delivery'
    ? { delivery: { selected: !delivery.selected }, pickup }
    : { delivery, pickup: pickup.selected ? { selected: false } : { selected: true, data: delivery.data } };
}

export function changeAddress(
  { delivery, pickup }: CarServices,
  kind: ServiceKind,
  address: Address,
): CarServices {
  const chosen = { selected: true, data: address };
  if (kind === 'pickup') return { delivery, pickup: chosen };
  return { delivery: chosen, pickup: pickup.selected && !pickup.data ? chosen : pickup };
}

export function dropAddress({ delivery, pickup }: CarServices, deleted: Address): CarServices {
  const drop = unlessDeleted(deleted);
  return {
    delivery: { ...delivery, data: drop(delivery.data) },
    pickup: { ...pickup, data: drop(pickup.data) },
  };
}

export const addressOf = ({ selected, data }: ServiceChoice) => (selected ? data : undefined);

const SLUGS = { delivery: 'car-drop-off', pickup: 'car-pick-up' } as const;

export interface ServicePrice {
  total: number;
  /** The price before the discount. */
  slashed?: number;
}

/** The total is 0 until the guest has chosen an address. */
export function servicePrice(lines: readonly BookingLine[], kind: ServiceKind): ServicePrice {
  const amountOf = (slug: string) => lines.find((line) => line.slug === slug)?.amount;
  const fee = amountOf(`${SLUGS[kind]}-fee`);
  const discounted = amountOf(`${SLUGS[kind]}-discount-fee`);
  if (fee === undefined) return { total: 0 };
  return discounted ? { total: discounted, slashed: fee } : { total: fee };
}
