import type { BookingProgress, BookingStatus, PaymentIntent } from 'App/services/records';
import { type Booking, bookingAs, bookingRecord, bookingsAs, reservationRecord } from '../booking';
import { book, orderOf } from '../checkout';
import type { Member } from '../member';
import { say } from '../messages';
import { askAfter, endUnpaid, paymentOf, payments, providerData, refund, settle } from '../payments';
import { HOUR } from '../server/clock';
import { refuse } from '../server/refusal';
import { type Call, found, member, type Route, shortText } from '../server/route';

type MemberCall = Call & { me: Member };

function progress({ headers }: MemberCall, booking: Booking) {
  const { id, status, refNo, netAmount, currency, isInstant, failure, car } = booking;
  const errorMessage = failure && say(failure, headers['accept-language']);
  return {
    ...{ id, status, refNo, listingUUID: car.uuid, netAmount, currency, isInstant, errorMessage },
  } satisfies BookingProgress;
}

function request(call: MemberCall) {
  const booking = book(call);
  const { paymentIntent } = booking;
  return {
    ...progress(call, booking),
    source: call.body.paymentType === 'grabPay' ? 'grab' : 'korvi',
    ewalletsData: paymentIntent && providerData(paymentIntent),
    paymentIntentUUID: paymentIntent?.uuid,
  };
}

/** Guest and host each see their own side of it; for others it does not exist. */
function read(call: MemberCall) {
  const mine = bookingsAs('guest', call).find(({ id }) => String(id) === call.params.id);
  return mine ? bookingRecord(mine) : reservationRecord(bookingAs('host', call));
}

const PAST: BookingStatus[] = ['completed', 'cancelled', 'withdrawn', 'pending_refund'];

const bookingsOf = (call: MemberCall, isPast: boolean) =>
  bookingsAs('guest', call)
    .filter(({ status }) => PAST.includes(status) === isPast)
    .sort((a, b) => a.requestStartAt.localeCompare(b.requestStartAt))
    .map(bookingRecord);

/** What a booking becomes when its guest gives it up; what has begun can't be given up. */
const GIVEN_UP: Partial<Record<BookingStatus, BookingStatus>> = {
  processing: 'cancelled',
  payment_failed: 'cancelled',
  accepted: 'cancelled',
  incomplete_profile: 'withdrawn',
  requested: 'withdrawn',
};

/** The host has the car ready by then. */
const isTooLate = ({ clock }: MemberCall['world'], { status, requestStartAt, bookingStartAt }: Booking) =>
  (status === 'accepted' || (status === 'active' && !bookingStartAt)) && requestStartAt < clock.in(3 * HOUR);

/** Whoever cancels in the last 24 hours pays for one day. A request that waits for its host costs nothing. */
const lateFee = ({ clock }: MemberCall['world'], { status, requestStartAt, quote }: Booking) =>
  status === 'accepted' && requestStartAt < clock.in(24 * HOUR) ? quote.perDayAmount : 0;

function cancel(call: MemberCall) {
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
  // A charge that is on its way can't be stopped, only given back.
  if (payment) settle(payment, payment.end ? payment.end.failure : 'The payment was not completed');
  const status = GIVEN_UP[booking.status];
  if (!status) throw refuse(409, 'This booking cannot be cancelled any more');
  refund(world, booking, body.refundToWallet === true, fee);
  booking.status = status;
  booking.reason = reason.trim() ? reason : undefined;
  return progress(call, booking);
}

/** The host said no: the guest says where the money goes. */
function setRefundMode(call: MemberCall) {
  const booking = bookingAs('guest', call);
  if (booking.status !== 'pending_refund') throw refuse(409, 'This booking cannot be cancelled any more');
  refund(call.world, booking, call.body.refundToWallet === true);
  // "cancelled" would say that it was the guest who called it off.
  booking.status = 'withdrawn';
  return progress(call, booking);
}

function checkIntent({ world, me, params }: MemberCall): PaymentIntent {
  const payment = payments(world).get(params.uuid ?? '');
  const { intent, booking } = found(payment?.payer === me ? payment : undefined, 'Payment');
  askAfter(payment);
  return { ...intent, booking: booking && bookingRecord(booking) };
}

const routes: Route[] = [
  member('checkAvailability', 'POST', '/core/v1/booking/check-availability', (call) => orderOf(call).quote),
  member('bookingRequest', 'POST', '/core/v1/booking/request', request),
  member('getRent', 'GET', '/core/v1/booking/my-requests', (call) => bookingsOf(call, false)),
  member('getRentHistory', 'GET', '/core/v1/booking/history', (call) => bookingsOf(call, true).reverse()),
  member('getBadgeCount', 'GET', '/core/v1/booking/count', (call) => ({
    pendingRefundCount: bookingsOf(call, true).filter(({ status }) => status === 'pending_refund').length,
  })),
  member('getBookingStatus', 'GET', '/core/v1/booking/:id/status', (call) => {
    const booking = bookingAs('guest', call);
    askAfter(paymentOf(call.world, booking));
    return progress(call, booking);
  }),
  member('getBooking', 'GET', '/core/v1/booking/:id', read),
  member('cancelBooking', 'POST', '/core/v1/booking/:id/cancel', cancel),
  member('refundBooking', 'POST', '/core/v1/booking/:id/set-refund-mode', setRefundMode),
  member('getPaymentIntent', 'POST', '/core/v1/payment/intent/:uuid/check-status', checkIntent),
];

/** A guest's bookings, from the price to the refund. */
export const bookingRoutes = routes.map((route) => ({
  ...route,
  run: (call: Call) => {
    endUnpaid(call.world);
    return route.run(call);
  },
}));
