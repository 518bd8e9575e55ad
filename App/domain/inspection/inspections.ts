import type { Booking, BookingInspection, ChangedBooking, User } from 'App/services/records';

/** At pick-up ("start") or at return ("end"). */
export type InspectionType = BookingInspection['type'];

/** Whether the guest has handed in an inspection and waits beside the car for the host's answer. */
export const awaitsHost = ({ status }: Pick<Booking, 'status'>) =>
  status === 'waiting_for_inspection' || status === 'return_car';

/** Whether the booked car is the member's own. */
export const isHostOf = ({ listing }: Booking, me: Pick<User, 'id'> | null | undefined) =>
  me?.id !== undefined && me.id === listing.user?.id;

/** The inspection that waits for the host's answer. */
export const pendingOf = ({ bookingInspection = [] }: ChangedBooking) =>
  bookingInspection.find(({ status }) => status === 'pending');

/** The inspection that counts: one that the host has rejected is done again, and both stay in the list. */
export const standingInspection = (inspections: readonly BookingInspection[], wanted: InspectionType) =>
  inspections.find(({ type, status }) => type === wanted && status !== 'rejected');
