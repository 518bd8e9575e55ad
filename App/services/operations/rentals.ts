/*
 * Lets renters follow their bookings and cancel, refund, report or review them, through `core`.
 * The reading calls have shapes; the others are `unread`, so a changed booking has to be fetched
 * again.
 */
import { list, number, table } from 'App/base/shape';
import { unread } from '../answer';
import { type Clients, path } from '../clients';
import { Booking, BookingProgress, type Id, type Report } from '../records';

/**
 * Shared by cancelling and refunding. Both send it whole, so `id` is in the path and in the body.
 */
interface Ending {
  id: Id;
  reason?: string | null;
  refundToWallet?: boolean;
}

export const rentalsOperations = ({ core }: Clients) => ({
  getRent: () => core.get(list(Booking), 'booking/my-requests'),
  getRentHistory: () => core.get(list(Booking), 'booking/history'),
  /** How many of each kind, such as "pendingRefundCount". */
  getBadgeCount: () => core.get(table(number), 'booking/count'),
  getBooking: (id: Id) => core.get(Booking, path`booking/${id}`),
  getBookingStatus: (id: Id) => core.get(BookingProgress, path`booking/${id}/status`),
  cancelBooking: (ending: Ending) => core.post(unread, path`booking/${ending.id}/cancel`, ending),
  refundBooking: (ending: Ending) => core.post(unread, path`booking/${ending.id}/set-refund-mode`, ending),
  reportBooking: (report: Report & { id: Id }) =>
    core.post(unread, path`booking/${report.id}/report`, report),
  // The booking is named by `bookingId` here, not by `id` as in the calls above.
  rentReview: (review: { bookingId: Id; rating: number; review?: string }) =>
    core.post(unread, path`booking/${review.bookingId}/review`, review),
});
