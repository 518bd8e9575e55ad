import { local } from 'App/base/time';
import type { Booking } from 'App/services/records';
import { endingOf } from '../actions/endingReasons';

/** Whoever cancels so shortly before the start gets less back than they have paid. Withdrawing a request is free. */
export const hasLateFee = ({ status, requestStartAt }: Pick<Booking, 'status' | 'requestStartAt'>) =>
  endingOf(status) === 'cancel' && local().add(24, 'hours').isAfter(requestStartAt);
