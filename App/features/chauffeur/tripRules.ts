import { contactOf } from 'App/domain/booking/otherApps';
import type { ContactActions } from 'App/domain/person/ContactWays';
import type {
  BookingAddress,
  ServiceCar,
  WheelMateAddress,
  WheelMateBooking,
} from 'App/services/records/chauffeur';
import type { TrackingParams } from './params';

type Booked = Pick<WheelMateBooking, 'status' | 'bookingStartAt' | 'bookingEndAt'>;

/** Whether the trip is going on. */
export const isActive = ({ bookingStartAt, bookingEndAt }: Omit<Booked, 'status'>, now = Date.now()) =>
  now > Date.parse(bookingStartAt) && now < Date.parse(bookingEndAt);

const LABELS = {
  processing: 'wm_status_processing',
  accepted: 'wm_status_upcoming',
  completed: 'wm_status_completed',
  cancelled: 'wm_status_cancelled',
} as const;

export type StatusLabel = (typeof LABELS)[keyof typeof LABELS] | 'wm_status_active' | 'wm_status_unknown';

/** Nobody drives any more. */
export const isOver = ({ status }: Pick<Booked, 'status'>) =>
  status === 'completed' || status === 'cancelled';

export function statusLabel(booking: Booked, now?: number): StatusLabel {
  const { status } = booking;
  if (status === 'accepted' && isActive(booking, now)) return 'wm_status_active';
  return Object.hasOwn(LABELS, status) ? LABELS[status] : 'wm_status_unknown';
}

/** "RM45.50" for 45.5, but "RM45" for 45. */
export const ringgit = (amount: number | undefined) =>
  amount === undefined ? '' : `RM${String(amount).replace(/\.\d$/, '$&0')}`;

export const lineAmount = ({ bookingLine }: Pick<WheelMateBooking, 'bookingLine'>, slug: string) =>
  bookingLine.find((line) => line.slug === slug)?.amount;

type Shown = Pick<ServiceCar, 'model' | 'transmission' | 'registrationNo'>;

export const carName = ({ model: { brand, name, year } }: Shown) =>
  [brand.name, name, year].filter(Boolean).join(' ');

export const transmissionKey = ({ transmission }: Shown) =>
  transmission.includes('auto') ? 'wm_auto' : 'wm_manual';

/** Both lines say the same where the place was found by the device's position. */
export const joinedAddress = ({ addressLine_1, addressLine_2, postalCode, region }: BookingAddress) =>
  [...new Set([addressLine_1, addressLine_2]), postalCode, region].join(',');

/** The map service puts the whole address, up to "Malaysia", into the first line. */
export const addressText = (address: BookingAddress) =>
  address.addressLine_1?.includes('Malaysia') ? address.addressLine_1 : joinedAddress(address);

/** An address that has not been sent yet. */
export function draftAddressText(address: WheelMateAddress): string {
  const { addressLine1, addressLine2, postalCode, stateRegionProvince } = address;
  if (addressLine1 === addressLine2) return addressLine1 ?? '';
  return [addressLine1, addressLine2, postalCode, stateRegionProvince].join(',');
}

/** What the page that follows the driver is opened with. */
export const trackingOf = (
  booking: WheelMateBooking,
  write: (address: BookingAddress) => string,
): TrackingParams => ({
  ...booking,
  pickupAddressStr: write(booking.pickupAddress),
  dropoffAddressStr: write(booking.dropoffAddress),
});

type Driver = NonNullable<NonNullable<WheelMateBooking['voskJob']>['chauffer']>;

export const driverOf = ({ voskJob }: Pick<WheelMateBooking, 'voskJob'>) => voskJob?.chauffer;

/** Ways to call or message the driver, where the whole number is known. */
export const waysToDriver = (driver: Driver): ContactActions | undefined =>
  driver.phoneCountryCode && driver.phoneNumber ? contactOf(driver) : undefined;
