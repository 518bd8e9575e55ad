import { hoursOf, type Instants } from 'App/domain/period/bookingPeriod';

/** Drivers are paid by blocks of twelve hours: from six hours on, what is left over counts as one more. */
export const getBlocksByHour = (hours: number): number =>
  hours >= 0 ? Math.max(1, Math.floor((hours + 6) / 12)) : 0;

export const getBlocks = (instants: Instants): number => getBlocksByHour(hoursOf(instants));
