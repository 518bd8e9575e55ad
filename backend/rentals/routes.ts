import type { BookingStatus } from 'App/services/records';
import { HOUR } from 'backend/base/clock';
import { refuse, shortText } from 'backend/base/refusal';
import type { World } from 'backend/base/world';
import { checkCharge, paymentOf, refund, settle } from 'backend/payments/payments';
import { type MemberCall, member } from 'backend/person/signIns';
import {
  type Booking,
  bookingAs,
  bookingRecord,
  bookingsAs,
  byStart,
  progressOf,
  reservationRecord,
} from './bookings';
import { checkReport, writeReview } from './reviews';

/** The app opens guest's and host's pages with the same request, and each gets their own record. */
function readBooking(call: MemberCall) {
  const mine = bookingsAs('guest', call).find(({ id }) => String(id) === call.params.id);
  return mine ? bookingRecord(mine) : reservationRecord(bookingAs('host', call));
}

const PAST: BookingStatus[] = ['completed', 'cancelled', 'withdrawn', 'pending_refund'];

const bookingsOf = (call: MemberCall, isPast: boolean) =>
  bookingsAs('guest', call)
    .filter(({ status }) => PAST.includes(status) === isPast)
    .sort(byStart)
    .map(bookingRecord);

/** What a booking becomes when its guest cancels it. A booking in any other state can't be cancelled. */
const CANCELLED_AS: Partial<Record<BookingStatus, BookingStatus>> = {
  processing: 'cancelled',
  payment_failed: 'cancelled',
  accepted: 'cancelled',
  incomplete_profile: 'withdrawn',
  requested: 'withdrawn',
};

/** In the last three hours the host is getting the car ready. */
const isTooLate = ({ clock }: World, { status, requestStartAt, bookingStartAt }: Booking) =>
  (status === 'accepted' || (status === 'active' && !bookingStartAt)) && requestStartAt < clock.in(3 * HOUR);

/** Whoever cancels in the last 24 hours pays for one day. A request that waits for its host costs nothing. */
const lateFee = ({ clock }: World, { status, requestStartAt, quote }: Booking) =>
  status === 'accepted' && requestStartAt < clock.in(24 * HOUR) ? quote.perDayAmount : 0;

function cancelBooking(call: MemberCall) {
  const { world, body } = call;
  const booking = bookingAs('guest', call);
  const reason = shortText(body, 'reason');
  if (isTooLate(world, booking)) {
    throw refuse(409, 'A booking cannot be cancelled in the last 3 hours before it starts', {
      errors: ['cancel_3_hours_booking'],
    });
  }
  const fee = lateFee(world, booking);
  const payment = paymentOf(world, booking);
  // A charge that has begun can't be stopped: it is completed here, and refunded below.
  if (payment) settle(payment, payment.end ? payment.end.failure : 'The payment was not completed');
  const status = CANCELLED_AS[booking.status];
  if (!status) throw refuse(409, 'This booking cannot be cancelled any more');
  refund(world, booking, body.refundToWallet === true, fee);
  booking.status = status;
  booking.reason = reason.trim() ? reason : undefined;
  return progressOf(call, booking);
}

/** When the host has declined, the guest chooses where the money goes. */
function setRefundMode(call: MemberCall) {
  const booking = bookingAs('guest', call);
  if (booking.status !== 'pending_refund') throw refuse(409, 'This booking cannot be cancelled any more');
  refund(call.world, booking, call.body.refundToWallet === true);
  // The app would show "cancelled" as cancelled by the guest.
  booking.status = 'withdrawn';
  return progressOf(call, booking);
}

/** A guest's bookings, from the request to the refund. */
export const rentalsRoutes = [
  member('getRent', 'GET', '/core/v1/booking/my-requests', (call) => bookingsOf(call, false)),
  member('getRentHistory', 'GET', '/core/v1/booking/history', (call) => bookingsOf(call, true).reverse()),
  member('getBadgeCount', 'GET', '/core/v1/booking/count', (call) => ({
    pendingRefundCount: bookingsOf(call, true).filter(({ status }) => status === 'pending_refund').length,
  })),
  member('getBookingStatus', 'GET', '/core/v1/booking/:id/status', (call) => {
    const booking = bookingAs('guest', call);
    checkCharge(paymentOf(call.world, booking));
    return progressOf(call, booking);
  }),
  member('getBooking', 'GET', '/core/v1/booking/:id', readBooking),
  member('cancelBooking', 'POST', '/core/v1/booking/:id/cancel', cancelBooking),
  member('refundBooking', 'POST', '/core/v1/booking/:id/set-refund-mode', setRefundMode),
  member('rentReview', 'POST', '/core/v1/booking/:id/review', (call) => writeReview('renter', call)),
  member('reportBooking', 'POST', '/core/v1/booking/:id/report', (call) => checkReport('renter', call)),
];
