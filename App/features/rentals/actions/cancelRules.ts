import { local } from 'App/base/time';
import { OWN_ROW, REASON_TABLES, type ReasonRow } from 'App/domain/booking/reasonTables';
import type { Booking, BookingStatus, CountryCode } from 'App/services/records';

/** The back end knows these reasons by exactly these texts. */
const USUAL_REASONS: Record<'cancel' | 'withdraw', readonly ReasonRow[]> = {
  cancel: [
    { key: 'late_delivery', label: 'late_delivery', reason: 'Late delivery' },
    { key: 'noDelivery', label: 'no_delivery', reason: 'Host didn’t deliver the car' },
    { key: 'host_request', label: 'host_request', reason: 'Host requested to cancel the booking' },
    { key: 'mind_change', label: 'mind_change', reason: 'I have changed my mind about the booking' },
    {
      key: 'host_not_reachable',
      label: 'host_not_reachable',
      reason: 'Host is not reachable / Invalid contact from the host',
    },
    { key: 'scheduled', label: 'scheduled_for_new_booking', reason: 'I am scheduled for a new booking' },
    OWN_ROW,
  ],
  withdraw: [
    { key: 'irresponsive', label: 'host_taking_long_time', reason: 'Host is taking a long time to respond' },
    { key: 'reschedule', label: 'i_need_to_reschedule', reason: 'I need to reschedule' },
    { key: 'mind_change', label: 'mind_change', reason: 'I have change my mind about the booking' },
    OWN_ROW,
  ],
};

/** A request that the host has not answered is withdrawn; any other booking is cancelled. */
export const cancelOrWithdraw = (status: BookingStatus) => (status === 'requested' ? 'withdraw' : 'cancel');

export const cancelReasons = (kind: 'cancel' | 'withdraw', country: CountryCode | undefined) =>
  REASON_TABLES[kind][country ?? ''] ?? USUAL_REASONS[kind];

/** In the last 24 hours before the start, a guest who cancels gets only part of the money back. */
export const hasLateFee = ({ status, requestStartAt }: Pick<Booking, 'status' | 'requestStartAt'>) =>
  cancelOrWithdraw(status) === 'cancel' && local().add(24, 'hours').isAfter(requestStartAt);
