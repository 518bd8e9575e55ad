import type { CountryCode } from 'App/services/records';

/** How a car can be booked. */
export type SharingMode = 'isInstant' | 'allowDelivery' | 'allowDriver' | 'allowBookingWithoutDriver';
export type SharingModes = Record<SharingMode, boolean>;

/** In Indonesia a car must be had with a driver, without one, or both. Malaysian cars have no drivers. */
export const canBeBooked = (country: CountryCode, modes: SharingModes): boolean =>
  country !== 'ID' || modes.allowDriver || modes.allowBookingWithoutDriver;

/** What changes together: whoever drives themselves may want the car brought, and nobody else does. */
export const changedTogether = (mode: SharingMode, value: boolean): Partial<SharingModes> =>
  mode === 'allowBookingWithoutDriver' ? { allowDelivery: value, [mode]: value } : { [mode]: value };
