/*
 * Gathers the payment endpoints into one list and handles those for saved methods and for a
 * payment's status. The handlers change the shared arrays and payments in place, so the next
 * request sees the result without a separate save.
 */
import type { PaymentIntent } from 'App/services/records';
import { found, refuse } from 'backend/base/refusal';
import type { Route } from 'backend/base/route';
import { type MemberCall, member } from 'backend/person/signIns';
import { bookingRecord, bookings } from 'backend/rentals/bookings';
import { cardPageRoutes } from './cardPage';
import { methodOf, methodsOf, paymentChannels } from './methods';
import { paymentPageRoutes } from './paymentPage';
import { checkCharge, payments } from './payments';
import { payoutRoutes } from './payouts';

function checkIntent({ world, me, params }: MemberCall): PaymentIntent {
  const payment = payments(world).get(params.uuid ?? '');
  // Someone else's payment is answered just like one that doesn't exist.
  const { intent } = found(payment?.payer === me ? payment : undefined, 'Payment');
  // This must run before the intent is copied below: the third call settles a charge, and the
  // answer should already carry the new status.
  checkCharge(payment);
  // Compares by identity, so a booking has to hold the payment's own intent object; a copy would
  // not be found.
  const booking = bookings(world).find(({ paymentIntent }) => paymentIntent === intent);
  return { ...intent, booking: booking && bookingRecord(booking) };
}

export const paymentsRoutes: Route[] = [
  member('getPayments', 'GET', '/payment/payment-method', ({ world, me }) => methodsOf(world, me)),
  member('defaultPayment', 'PATCH', '/payment/payment-method/make-primary/:id', ({ world, me, params }) => {
    // An unknown id is refused before any flag changes. After the loop exactly one method is
    // primary.
    const chosen = found(methodOf(world, me, params.id), 'Payment method');
    for (const method of methodsOf(world, me)) method.isPrimary = method === chosen;
    return chosen;
  }),
  member('unlinkPayment', 'DELETE', '/payment/payment-method/:id', ({ world, me, params }) => {
    const gone = found(methodOf(world, me, params.id), 'Payment method');
    if (gone.isPrimary) throw refuse(409, 'The primary payment method stays', { errors: ['is_primary'] });
    const own = methodsOf(world, me);
    // `splice` alters the very array that the map holds; a filtered copy would leave the method
    // stored. `gone` comes from that array, so its index is never -1.
    own.splice(own.indexOf(gone), 1);
    return gone;
  }),
  member('getPaymentChannels', 'GET', '/payment/payment-method/xendit/payment-channels', () => ({
    paymentChannels,
  })),
  member('getPaymentIntent', 'POST', '/core/v1/payment/intent/:uuid/check-status', checkIntent),
  ...cardPageRoutes,
  ...paymentPageRoutes,
  ...payoutRoutes,
];
