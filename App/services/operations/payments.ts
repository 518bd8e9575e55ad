/*
 * Manages how members pay and how they are paid out. Payment methods go through the `payment`
 * client, while payment intents and payouts go through `core`.
 */
import { list, maybe } from 'App/base/shape';
import { unread } from '../answer';
import { type Clients, path } from '../clients';
import {
  type Id,
  PaymentChannels,
  PaymentIntent,
  PaymentMethod,
  PayoutAccount,
  PayoutSummary,
} from '../records';

export const paymentsOperations = ({ core, payment }: Clients) => ({
  getPayments: () => payment.get(list(PaymentMethod), 'payment-method'),
  // The id in the path says it all, so the body is an empty object.
  defaultPayment: (id: Id) => payment.patch(unread, path`payment-method/make-primary/${id}`, {}),
  unlinkPayment: (id: Id) => payment.delete(unread, path`payment-method/${id}`),
  getPaymentChannels: () => payment.get(PaymentChannels, 'payment-method/xendit/payment-channels'),
  // Asks for a status by POST, without a body, and through `core` despite its name.
  getPaymentIntent: (uuid: string) => core.post(PaymentIntent, path`payment/intent/${uuid}/check-status`),
  addPayout: (account: PayoutAccount) => core.post(unread, 'payout/account', account),
  /** Nothing while the member has none. */
  getPayout: () => core.get(maybe(PayoutAccount), 'payout/account'),
  getPayoutDetails: () => core.get(PayoutSummary, 'payout'),
});
