/*
 * Serves a member's payment methods: list them, choose the primary one, remove one, and name the
 * channels to pay through. Changes are made directly on what methodsOf returns, and the routes of
 * the card and payment pages are joined on at the end.
 */
import { found, refuse } from 'backend/base/refusal';
import type { Route } from 'backend/base/route';
import { member } from 'backend/person/signIns';
import { cardPageRoutes } from './cardPage';
import { methodOf, methodsOf, paymentChannels } from './methods';
import { paymentPageRoutes } from './paymentPage';

export const paymentRoutes: Route[] = [
  member('getPayments', 'GET', '/payment/payment-method', ({ world, me }) => methodsOf(world, me)),
  member('defaultPayment', 'PATCH', '/payment/payment-method/make-primary/:id', ({ world, me, params }) => {
    const chosen = found(methodOf(world, me, params.id), 'Payment method');
    // Setting the flag on every method, not just the chosen one, clears the old primary in the
    // same pass.
    for (const method of methodsOf(world, me)) method.isPrimary = method === chosen;
  }),
  member('unlinkPayment', 'DELETE', '/payment/payment-method/:id', ({ world, me, params }) => {
    const gone = found(methodOf(world, me, params.id), 'Payment method');
    if (gone.isPrimary) throw refuse(409, 'The primary payment method stays', { errors: ['is_primary'] });
    const own = methodsOf(world, me);
    // The lookup above matters here: for a missing method indexOf gives -1, and splice would
    // remove the last one.
    own.splice(own.indexOf(gone), 1);
  }),
  member('getPaymentChannels', 'GET', '/payment/payment-method/xendit/payment-channels', () => ({
    paymentChannels,
  })),
  ...cardPageRoutes,
  ...paymentPageRoutes,
];
