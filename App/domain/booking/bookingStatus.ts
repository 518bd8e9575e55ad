import type { BookingStatus } from 'App/services/records';

export const BOOKING_STATUS = {
  ACTIVE: 'active',
  PROCESSING: 'processing',
  PAYMENT_FAILED: 'payment_failed',
  REQUESTED: 'requested',
  WITHDRAWN: 'withdrawn',
  CANCELLED: 'cancelled',
  ACCEPTED: 'accepted',
  /** A booking that the host rejected waits for its refund. */
  REJECTED: 'pending_refund',
  WAITING_FOR_INSPECTION: 'waiting_for_inspection',
  START_DRIVING: 'start_driving',
  RETURN_CAR: 'return_car',
  COMPLETED: 'completed',
} as const;

/** "active" begins shortly before the hand-over, when host and guest look for each other. */
const UPCOMING: readonly BookingStatus[] = [
  'accepted',
  'active',
  'start_driving',
  'waiting_for_inspection',
  'return_car',
];

/** The host has agreed, and the trip has not ended. */
export const isUpcoming = ({ status }: { status: BookingStatus }) => UPCOMING.includes(status);
