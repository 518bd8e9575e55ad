/*
 * Sorts the four times of a booking into a start and an end entry; each booked time goes in twice,
 * as `started` or `ended` and under its own name.
 */
import type { Booking } from 'App/services/records';

type Times = Pick<Booking, 'requestStartAt' | 'requestEndAt' | 'bookingStartAt' | 'bookingEndAt'>;

/** What `BookingTimeline` draws of a booking. */
export const timelineOf = ({ requestStartAt, requestEndAt, bookingStartAt, bookingEndAt }: Times) => ({
  start: { title: 'start_label', requestStartAt, started: bookingStartAt, bookingStartAt },
  end: { title: 'end_label', requestEndAt, ended: bookingEndAt, bookingEndAt },
});
