/*
 * Picks the tag of a booking's card by its status, from one table for current bookings and another
 * for past ones.
 */
import type { Booking } from 'App/services/records';

type Tags = Partial<Record<Booking['status'], string>>;

const CURRENT: Tags = {
  requested: 'requested',
  accepted: 'accepted',
  payment_failed: 'payment_failed',
  waiting_for_inspection: 'waiting_for_inspection',
  start_driving: 'start_driving',
  return_car: 'return_car',
  incomplete_profile: 'incomplete_profile',
  processing: 'pending_payment',
};

/**
 * A status that is absent gives undefined: `processing` has a tag among the current bookings but
 * none here.
 */
const PAST: Tags = { completed: 'completed', cancelled: 'cancelled', pending_refund: 'rejected' };

/** What `BookingStatusTag` shows on a card. Some bookings need no tag. */
export const getStatusTag = (status: Booking['status'], history?: boolean) =>
  (history ? PAST : CURRENT)[status];
