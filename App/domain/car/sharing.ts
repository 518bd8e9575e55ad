import type { CountryCode, HostListing } from 'App/services/records';

/** How a car can be booked. */
export const SHARING_MODES = [
  'isInstant',
  'allowDelivery',
  'allowDriver',
  'allowBookingWithoutDriver',
] as const satisfies (keyof HostListing)[];

export type SharingMode = (typeof SHARING_MODES)[number];
export type SharingModes = Record<SharingMode, boolean>;

/** In Indonesia a car must be had with a driver, without one, or both. Malaysian cars have no drivers. */
export const canBeBooked = (country: CountryCode, modes: SharingModes): boolean =>
  country !== 'ID' || modes.allowDriver || modes.allowBookingWithoutDriver;

/** What changes together: whoever drives themselves may want the car brought, and nobody else does. */
export const changedTogether = (mode: SharingMode, value: boolean): Partial<SharingModes> =>
  mode === 'allowBookingWithoutDriver' ? { allowDelivery: value, [mode]: value } : { [mode]: value };
