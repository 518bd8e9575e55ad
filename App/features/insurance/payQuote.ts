import { t } from 'App/base/translations/Translator';
import { followPayment } from 'App/domain/payment/followPayment';
import { logEvent } from 'App/services/analytics';
import { api } from 'App/services/api';
import type { Id } from 'App/services/records';
import type { InsurancePaymentRequest } from 'App/services/records/insurance';
import { type Outcome, outcomeOf } from 'App/services/refusal';
import { presentPerson } from 'App/services/session';

/** Nobody knows yet what became of the payment. */
const unconfirmed = (): Outcome<never> => ({
  kind: 'failed',
  message: t('insurance_payment_open'),
  isLost: true,
});

/**
 * Pays for a quote and waits until the payment has ended. `open` keeps a payment whose end is not known: the next attempt
 * looks for it before it sends another one. Where the answer to the payment itself gets lost, the service names the same
 * payment again.
 */
export async function payQuote(
  quoteId: Id,
  request: InsurancePaymentRequest,
  open: { current?: Id },
): Promise<Outcome<unknown>> {
  const isPresent = presentPerson();
  if (open.current === undefined) {
    const answer = await api.insuranceMakePayment(quoteId, request);
    if (!answer.ok) {
      const outcome = outcomeOf(answer);
      // Where the service gives a reason, such as a declined card, nothing was paid.
      return outcome.kind === 'failed' && !outcome.message ? unconfirmed() : outcome;
    }
    open.current = answer.data.paymentIntentId;
  }
  const paymentIntentId = open.current;
  const answer = await followPayment(
    () => api.insuranceCheckPayment(paymentIntentId),
    ({ status }) => status === 'processing',
    isPresent,
  );
  if (!answer) return { kind: 'cancelled' };
  if (!answer.ok) return unconfirmed();
  open.current = undefined;
  const { status } = answer.data;
  if (status === 'success') {
    const data = { status: 'successfull payment' };
    logEvent({ key: 'ZG_purchase', data }, ['leanplum', 'firebase', 'appsflyer']);
    return { kind: 'done', data: status };
  }
  const data = { message: 'Payment failed, please try again', status: 'failled' };
  logEvent({ key: 'ZG_payment_failed', data }, ['firebase']);
  return { kind: 'refused', refusal: { message: t('insurance_payment_failed') } };
}
