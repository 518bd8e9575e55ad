import type { BookingStatus } from 'App/services/records';

/** "active" from shortly before the hand-over: that is when host and guest look for each other. */
const UPCOMING: readonly BookingStatus[] = [
  'accepted',
  'active',
  'start_driving',
  'waiting_for_inspection',
  'return_car',
];

/** The host has agreed, and the trip has not ended. */
export const isUpcoming = ({ status }: { status: BookingStatus }) => UPCOMING.includes(status);
