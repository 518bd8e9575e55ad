import type { BookingStatus, PaymentIntent } from 'App/services/records';

/** How far a payment has come. "ended": it will never arrive. */
export type Standing = 'open' | 'paid' | 'ended';

const STANDINGS: Readonly<Record<PaymentIntent['status'] | BookingStatus, Standing>> = {
  pending: 'open',
  processing: 'open',
  succeeded: 'paid',
  refunded: 'paid',
  failed: 'ended',

  payment_failed: 'ended',
  cancelled: 'ended',
  withdrawn: 'ended',
  requested: 'paid',
  accepted: 'paid',
  incomplete_profile: 'paid',
  active: 'paid',
  waiting_for_inspection: 'paid',
  start_driving: 'paid',
  return_car: 'paid',
  completed: 'paid',
  pending_refund: 'paid',
};

/** Reads the status of a payment, or of the booking that it is for. */
export const standingOf = (status: PaymentIntent['status'] | BookingStatus): Standing =>
  STANDINGS[status] ?? 'ended';
