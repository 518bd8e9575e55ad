import type { Booking, User } from 'App/services/records';

/** Whether the booked car is the member's own. */
export const isHostOf = ({ listing }: Booking, me: Pick<User, 'id'> | null | undefined) =>
  me?.id !== undefined && me.id === listing.user?.id;
