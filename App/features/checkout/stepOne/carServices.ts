import { local } from 'App/base/time';
import type { Instants } from 'App/domain/period/bookingPeriod';
import type { AddonSetting, Address } from 'App/services/records';
import type { ServiceChoice, ServiceHours, ServiceKind } from '../services/DeliveryPickupServices';

export type CarServices = Readonly<Record<ServiceKind, ServiceChoice>>;

export const NO_HOURS: ServiceHours = { pickup: false, dropoff: false };

/** Which service can be had: the car is brought when the booking starts, and fetched when it ends. */
export function serviceHoursOf(settings: readonly AddonSetting[], instants: Instants): ServiceHours {
  const hoursOf = (type: AddonSetting['type']) => {
    const found = settings.find((setting) => setting.type === type);
    return found && ([found.operationalHourFrom, found.operationalHourTo] as const);
  };
  const [dropoff, pickup] = [hoursOf('car-drop-off'), hoursOf('car-pick-up')];
  if (!dropoff || !pickup) return NO_HOURS;
  const isOpen = ([from, to]: readonly [string, string], instant: string) => {
    const time = local(instant).format('HH:mm');
    return from <= time && time <= to;
  };
  return {
    dropoff: isOpen(dropoff, instants.requestStartAt),
    pickup: isOpen(pickup, instants.requestEndAt),
    operationTime: { dropoff, pickup },
  };
}

/** What can be had is wanted, until the guest says otherwise. */
export const offeredServices = (hours: ServiceHours, isOffered: boolean): CarServices => ({
  delivery: { selected: isOffered && hours.dropoff },
  pickup: { selected: isOffered && hours.pickup },
});

export function toggled({ delivery, pickup }: CarServices, kind: ServiceKind): CarServices {
  return kind === 'delivery'
    ? { delivery: { selected: !delivery.selected }, pickup }
    : { delivery, pickup: pickup.selected ? { selected: false } : { selected: true, data: delivery.data } };
}

/** Without an address: the one that the service had is gone, and with it that of the other service. */
export function withAddress(
  services: CarServices,
  kind: ServiceKind,
  data: Address | undefined,
): CarServices {
  const { delivery, pickup } = services;
  if (!data) {
    const gone = services[kind].data?.id;
    const without = (choice: ServiceChoice) =>
      choice.data?.id === gone ? { selected: choice.selected } : choice;
    return { delivery: without(delivery), pickup: without(pickup) };
  }
  const chosen = { selected: true, data };
  if (kind === 'pickup') return { delivery, pickup: chosen };
  return { delivery: chosen, pickup: pickup.selected && !pickup.data ? chosen : pickup };
}

/** Where the car is brought or fetched, if it is. */
export const addressOf = ({ selected, data }: ServiceChoice) => (selected ? data : undefined);
