import { local } from 'App/base/time';
import { hoursOf, type Instants } from 'App/domain/period/bookingPeriod';
import { unlessDeleted } from 'App/domain/place/keptAddress';
import type { Address } from 'App/services/records';
import type { AddOnSelection } from '../../params';

/** Drivers are paid by blocks of twelve hours. Six hours beyond a full block count as one more. */
export const getBlocksByHour = (hours: number): number =>
  hours >= 0 ? Math.max(1, Math.floor((hours + 6) / 12)) : 0;

export const getBlocks = (instants: Instants): number => getBlocksByHour(hoursOf(instants));

export type AddOnOptionName = Exclude<AddOnSelection['type'], 'no-addon'>;

/** A driver comes for at least so many hours. */
export const MIN_DRIVER_HOURS = 12;

export const initialHours = (bookingDuration: number) => Math.max(MIN_DRIVER_HOURS, bookingDuration);

interface Offer {
  allowDelivery: boolean;
  /** The host doesn't offer the car without a driver. */
  needsDriver: boolean;
}

/** The chosen option after a press on one of them. */
export function optionAfterPress(
  current: AddOnOptionName | undefined,
  pressed: AddOnOptionName,
  { allowDelivery, needsDriver }: Offer,
): AddOnOptionName | undefined {
  if (needsDriver) return 'with-driver';
  if (current !== pressed) return pressed;
  // "with-driver" includes the delivery, which a guest who removes the driver may still want.
  return pressed === 'with-driver' && allowDelivery ? 'with-delivery' : undefined;
}

/** Where a driver's trip begins and ends. For a delivery, `pickup` is both. */
export interface TripPlaces {
  pickup?: Address;
  dropOff?: Address;
}

export function dropPlace({ pickup, dropOff }: TripPlaces, deleted: Address): TripPlaces {
  const drop = unlessDeleted(deleted);
  return { pickup: drop(pickup), dropOff: drop(dropOff) };
}

/** Minutes since midnight. */
const DELIVERY_HOURS = { from: 8 * 60, to: 22 * 60 };

const isOpenAt = (instant: string) => {
  const moment = local(instant);
  const minute = moment.hour() * 60 + moment.minute();
  return DELIVERY_HOURS.from <= minute && minute <= DELIVERY_HOURS.to;
};

/** Whether the booking starts and ends within the hours in which cars are delivered and fetched. */
export const canBeDelivered = ({ requestStartAt, requestEndAt }: Instants) =>
  isOpenAt(requestStartAt) && isOpenAt(requestEndAt);

/** `price` is for 12 hours with a driver, or for a day with delivery. */
export const serviceTotal = (
  option: AddOnOptionName | undefined,
  price: number,
  { days, driverHours }: { days: number; driverHours: number },
) => (option ? price * (option === 'with-driver' ? getBlocksByHour(driverHours) : days) : 0);
