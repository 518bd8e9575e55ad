import type { BookedPlace } from 'App/services/records';

/** What a host leaves as security for each tracker, in ringgit. */
export const DEPOSIT = 180;

/** "RM180" for one car, "RM360(RM180 x 2)" for two. */
export const depositText = (cars: number) =>
  `RM${DEPOSIT * cars}${cars > 1 ? `(RM${DEPOSIT} x ${cars})` : ''}`;

export const addressLine = ({ name, addressLine1, addressLine2, postalCode }: BookedPlace) =>
  [name, addressLine1, addressLine2, postalCode].filter(Boolean).join(', ');
