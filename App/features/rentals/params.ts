import type { Booking, Id } from 'App/services/records';

export type RentParams =
  | {
      tab?: 'active' | 'upcoming' | 'history';
      /** Of a booking that was just made: opens the list in which it is. */
      refNo?: string;
      /** What the link or push carried. */
      route?: object;
    }
  | undefined;

export interface RentalParams {
  item: Booking;
  /** The guest opened the booking from the list of past ones. */
  history?: boolean;
}

export interface BookingParams {
  item: Booking;
}

export interface RefundMethodParams {
  /** What the guest paid with. */
  data?: NonNullable<Booking['paymentIntent']>['paymentMethod'];
  price?: number;
  /** Sent together with the guest's choice. */
  values: { id: Id; reason?: string | null };
  item: Booking;
  /** "cancel": the choice also ends the booking. "refund": the host has declined it already. */
  page: 'cancel' | 'refund';
}
