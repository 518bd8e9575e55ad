import { local } from 'App/base/time';
import type { Booking, BookingStatus } from 'App/services/records';

/** A request that the host has not answered is withdrawn; any other booking is cancelled. */
export const cancelOrWithdraw = (status: BookingStatus) => (status === 'requested' ? 'withdraw' : 'cancel');

/** In the last 24 hours before the start, a guest who cancels gets only part of the money back. */
export const hasLateFee = ({ status, requestStartAt }: Pick<Booking, 'status' | 'requestStartAt'>) =>
  status === 'accepted' && local().add(24, 'hours').isAfter(requestStartAt);
