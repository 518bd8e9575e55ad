import type { BookingProgress, BookingStatus, PaymentIntent } from 'App/services/records';
import { addBooking, type Booking, bookingRecord, reservationRecord } from '../booking';
import { orderOf } from '../checkout';
import type { Member } from '../member';
import { say } from '../messages';
import {
  askAfter,
  bookedStatus,
  payFor,
  paymentOf,
  payments,
  providerData,
  refund,
  settle,
  startPayment,
} from '../payments';
import { refuse } from '../server/refusal';
import { type Call, found, member, type Route } from '../server/route';

type MemberCall = Call & { me: Member };

const ownBooking = ({ world, me, params }: MemberCall): Booking =>
  found(
    world.bookings.find(({ id, guest }) => String(id) === params.id && guest === me),
    'Booking',
  );

function progress({ headers }: MemberCall, booking: Booking) {
  const { id, status, refNo, netAmount, currency, isInstant, failure, car } = booking;
  const errorMessage = failure && say(failure, headers['accept-language']);
  return {
    ...{ id, status, refNo, listingUUID: car.uuid, netAmount, currency, isInstant, errorMessage },
  } satisfies BookingProgress;
}

/** Either the whole of it happens or nothing: a refused payment leaves no booking. */
function request(call: MemberCall) {
  const { world, me, body } = call;
  const { quote, services, ...order } = orderOf(call);
  const payment = quote.totalAmount > 0 ? startPayment(call, quote) : undefined;
  const booking = addBooking(world, {
    ...{ ...order, guest: me, quote, bookingLines: services },
    status: payment ? 'processing' : bookedStatus(order.car.isInstant),
    paymentIntent: payment?.intent,
    refundToWalletEnabled: Boolean(payment),
  });
  if (payment) payFor(payment, booking);
  return {
    ...progress(call, booking),
    source: body.paymentType === 'grabPay' ? 'grab' : 'korvi',
    ewalletsData: payment && providerData(payment.intent),
    paymentIntentUUID: payment?.intent.uuid,
  };
}

/** Guest and host each see their own side of it; for others it does not exist. */
function read({ world, me, params }: MemberCall) {
  const booking = found(
    world.bookings.find(({ id }) => String(id) === params.id),
    'Booking',
  );
  if (booking.guest === me) return bookingRecord(booking);
  return reservationRecord(found(booking.car.host === me ? booking : undefined, 'Booking'));
}

const PAST: BookingStatus[] = ['completed', 'cancelled', 'withdrawn', 'pending_refund'];

const bookingsOf = ({ world, me }: MemberCall, isPast: boolean) =>
  world.bookings
    .filter(({ guest, status }) => guest === me && PAST.includes(status) === isPast)
    .toSorted((a, b) => a.requestStartAt.localeCompare(b.requestStartAt))
    .map(bookingRecord);

/** What a booking becomes when its guest gives it up; what has begun can't be given up. */
const GIVEN_UP: Partial<Record<BookingStatus, BookingStatus>> = {
  processing: 'cancelled',
  payment_failed: 'cancelled',
  accepted: 'cancelled',
  incomplete_profile: 'withdrawn',
  requested: 'withdrawn',
};

function cancel(call: MemberCall) {
  const { world, body } = call;
  const booking = ownBooking(call);
  const payment = paymentOf(world, booking);
  // A charge that is on its way can't be stopped, only given back.
  if (payment) settle(payment, payment.end ? payment.end.failure : 'The payment was not completed');
  const status = GIVEN_UP[booking.status];
  if (!status) throw refuse(409, 'This booking cannot be cancelled any more');
  refund(world, booking, body.refundToWallet === true);
  booking.status = status;
  booking.reason = typeof body.reason === 'string' ? body.reason : undefined;
  return progress(call, booking);
}

/** The host said no: the guest says where the money goes. */
function setRefundMode(call: MemberCall) {
  const booking = ownBooking(call);
  if (booking.status !== 'pending_refund') throw refuse(409, 'This booking cannot be cancelled any more');
  refund(call.world, booking, call.body.refundToWallet === true);
  booking.status = 'cancelled';
  return progress(call, booking);
}

function checkIntent({ world, me, params }: MemberCall): PaymentIntent {
  const payment = payments(world).get(params.uuid ?? '');
  const { intent, booking } = found(payment?.payer === me ? payment : undefined, 'Payment');
  askAfter(payment);
  return { ...intent, booking: booking && bookingRecord(booking) };
}

/** A guest's bookings, from the price to the refund. */
export const bookingRoutes: Route[] = [
  member('checkAvailability', 'POST', '/core/v1/booking/check-availability', (call) => orderOf(call).quote),
  member('bookingRequest', 'POST', '/core/v1/booking/request', request),
  member('getRent', 'GET', '/core/v1/booking/my-requests', (call) => bookingsOf(call, false)),
  member('getRentHistory', 'GET', '/core/v1/booking/history', (call) => bookingsOf(call, true).toReversed()),
  member('getBadgeCount', 'GET', '/core/v1/booking/count', (call) => ({
    pendingRefundCount: bookingsOf(call, true).filter(({ status }) => status === 'pending_refund').length,
  })),
  member('getBookingStatus', 'GET', '/core/v1/booking/:id/status', (call) => {
    const booking = ownBooking(call);
    askAfter(paymentOf(call.world, booking));
    return progress(call, booking);
  }),
  member('getBooking', 'GET', '/core/v1/booking/:id', read),
  member('cancelBooking', 'POST', '/core/v1/booking/:id/cancel', cancel),
  member('refundBooking', 'POST', '/core/v1/booking/:id/set-refund-mode', setRefundMode),
  member('getPaymentIntent', 'POST', '/core/v1/payment/intent/:uuid/check-status', checkIntent),
];
