import { type Look, OUTCOME_UNKNOWN, sendOrLook } from 'App/requests/sendOrLook';
import type { Id } from 'App/services/records';
import { type Outcome, outcomeOf } from 'App/services/refusal';
import { presentPerson } from 'App/services/session';
import type { WalletApi } from '../api/WalletApi';
import { amountOf } from './rules';

/** Milliseconds after a lost answer within which a bank's charge shows in the history, and between two looks at it. */
const LATEST_CHARGE = 15_000;
const PAUSE = 2000;

type Api = Pick<WalletApi, 'getTopUps' | 'topUpWallet'>;

/**
 * Charges the card once. The answer may get lost after the money has moved, so the history tells what became of it: a
 * top-up that it did not hold before. Where that can't be told either, the outcome is "failed" with `isLost`, and nobody
 * may be offered to send it again at once.
 */
export async function sendTopUp(api: Api, paymentMethodId: Id, amount: string): Promise<Outcome> {
  const before = await api.getTopUps();
  // Nothing was sent yet: whoever tries again does no harm.
  if (!before.ok) return { ...outcomeOf(before), isLost: false } as Outcome;
  const known = new Set(before.data.data.map(({ id }) => id));

  const lookOnce: Look<unknown> = async (answer) => {
    const now = await api.getTopUps();
    if (!now.ok) return OUTCOME_UNKNOWN;
    const arrived = now.data.data.find(({ id, amount: sum }) => !known.has(id) && sum === amountOf(amount));
    if (arrived?.status === 'completed') return { kind: 'done', data: arrived };
    if (arrived?.status !== 'failed') return null;
    return answer?.kind === 'refused' ? answer : { kind: 'refused', refusal: {} };
  };
  /** After a lost answer the charge may be late, and the line bad: neither an empty look nor a failed one ends the search. */
  const look: Look<unknown> = async (answer) => {
    const isPresent = presentPerson();
    const end = Date.now() + (answer?.kind === 'failed' && answer.isLost ? LATEST_CHARGE : 0);
    while (isPresent()) {
      const found = await lookOnce(answer);
      if (found && found.kind !== 'failed') return found;
      if (Date.now() >= end) break;
      await new Promise((resolve) => setTimeout(resolve, PAUSE));
    }
    return OUTCOME_UNKNOWN;
  };
  const send = async () => {
    const answer = await api.topUpWallet(paymentMethodId, amount);
    const outcome = outcomeOf<unknown>(answer);
    // A service that breaks down may have charged the card before.
    const isLost = outcome.kind === 'failed' && Number(answer.status) >= 500;
    return isLost ? { ...outcome, isLost } : outcome;
  };
  return sendOrLook<unknown>(send, look);
}
