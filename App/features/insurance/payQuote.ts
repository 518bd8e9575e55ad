import { t } from 'App/base/translations/Translator';
import { logEvent } from 'App/services/analytics';
import { api } from 'App/services/api';
import type { Id } from 'App/services/records';
import type { InsurancePaymentRequest } from 'App/services/records/insurance';
import { type Outcome, outcomeOf } from 'App/services/refusal';
import { presentPerson } from 'App/services/session';

/** Milliseconds between two looks at a payment. */
const PAUSE = 3000;

/** Nobody knows yet what became of the payment. */
const unconfirmed = (): Outcome<never> => ({
  kind: 'failed',
  message: t('insurance_payment_open'),
  isLost: true,
});

/** Answers with the status in which the payment has ended, or null if it can't be read. */
async function waitForEnd(paymentIntentId: Id, isPresent: () => boolean): Promise<string | null> {
  for (;;) {
    await new Promise((resolve) => setTimeout(resolve, PAUSE));
    if (!isPresent()) return null;
    const answer = await api.insuranceCheckPayment(paymentIntentId);
    if (!answer.ok) return null;
    if (answer.data.status !== 'processing') return answer.data.status;
  }
}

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
  const status = await waitForEnd(open.current, isPresent);
  if (!isPresent()) return { kind: 'cancelled' };
  if (status === null) return unconfirmed();
  open.current = undefined;
  if (status === 'success') {
    const data = { status: 'successfull payment' };
    logEvent({ key: 'ZG_purchase', data }, ['leanplum', 'firebase', 'appsflyer']);
    return { kind: 'done', data: status };
  }
  const data = { message: 'Payment failed, please try again', status: 'failled' };
  logEvent({ key: 'ZG_payment_failed', data }, ['firebase']);
  return { kind: 'refused', refusal: { message: t('insurance_payment_failed') } };
}
