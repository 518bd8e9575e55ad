import type { Booking, Id } from 'App/services/records';

export type RentParams =
  | {
      tab?: 'active' | 'upcoming' | 'history';
      /** What the link or push carried. */
      route?: object;
    }
  | undefined;

export interface RentalParams {
  item: Booking;
  /** It was opened among the past bookings. */
  history?: boolean;
}

export interface BookingParams {
  item: Booking;
}

/** Where the money of a booking goes back to. */
export interface RefundMethodParams {
  /** What it was paid with. */
  data?: NonNullable<Booking['paymentIntent']>['paymentMethod'];
  price?: number;
  /** The request, which the choice completes. */
  values: { id: Id; reason?: string | null };
  item: Booking;
  /** The booking is called off with it, or was before. */
  page: 'cancel' | 'refund';
}
