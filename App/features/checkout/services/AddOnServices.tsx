import type { Instants } from 'App/features/search/bookingPeriod';
import type { CountryCode, Listing } from 'App/services/records';
import type { AddOnSelection } from '../params';

export interface AddOnServicesProps {
  country: { code: CountryCode };
  allowDriver?: boolean;
  allowDelivery?: boolean;
  allowBookingWithoutDriver?: boolean;
  /** Whole hours. */
  bookingDuration: number;
  bookingStartDate: Instants['requestStartAt'];
  bookingEndDate: Instants['requestEndAt'];
  numberOfBookingDays: number;
  location?: Listing['location'];
  /** The guest tried to go on without an address. */
  deliveryAlert: boolean;
  /** The footer waits while a price is looked up. */
  setLoading: (loading: boolean) => void;
  onSelectAddress: (choice: AddOnSelection) => void;
}

/** Indonesia: a driver, or the car brought to the guest. */
export function AddOnServices(_: AddOnServicesProps) {
  return null;
}
