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
