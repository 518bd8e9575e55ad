import { local } from 'App/base/time';
import type { Instants } from 'App/domain/period/bookingPeriod';
import { getBlocksByHour } from '../../hourBlocks';
import type { AddOnSelection } from '../../params';

export type AddOnOptionName = Exclude<AddOnSelection['type'], 'no-addon'>;

/** A booking needs a driver for at least that long. */
export const SHORTEST_DRIVE = 12;

export const hoursToStartWith = (bookingDuration: number) => Math.max(SHORTEST_DRIVE, bookingDuration);

interface Offer {
  allowDelivery: boolean;
  /** The car is not let without one. */
  needsDriver: boolean;
}

/** What a press on an option leads to. */
export function optionAfter(
  current: AddOnOptionName | undefined,
  pressed: AddOnOptionName,
  { allowDelivery, needsDriver }: Offer,
): AddOnOptionName | undefined {
  if (needsDriver) return 'with-driver';
  if (current !== pressed) return pressed;
  // Whoever takes the driver away may still want the car brought.
  return pressed === 'with-driver' && allowDelivery ? 'with-delivery' : undefined;
}

const OPEN = { from: 8 * 60, to: 22 * 60 };

const isOpenAt = (instant: string) => {
  const moment = local(instant);
  const minute = moment.hour() * 60 + moment.minute();
  return OPEN.from <= minute && minute <= OPEN.to;
};

/** Cars are brought and fetched by day. */
export const canBeDelivered = ({ requestStartAt, requestEndAt }: Instants) =>
  isOpenAt(requestStartAt) && isOpenAt(requestEndAt);

/** A driver costs by the 12 hours, a delivery by the day. */
export const serviceTotal = (
  option: AddOnOptionName | undefined,
  price: number,
  { days, driverHours }: { days: number; driverHours: number },
) => (option ? price * (option === 'with-driver' ? getBlocksByHour(driverHours) : days) : 0);
