import { type Look, OUTCOME_UNKNOWN, sendOrLook } from 'App/requests/sendOrLook';
import type { Id } from 'App/services/records';
import { type Outcome, outcomeOf } from 'App/services/refusal';
import type { WalletApi } from '../api/WalletApi';
import { amountOf } from './rules';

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

  const look: Look<unknown> = async (answer) => {
    const now = await api.getTopUps();
    if (!now.ok) return OUTCOME_UNKNOWN;
    const arrived = now.data.data.find(({ id, amount: sum }) => !known.has(id) && sum === amountOf(amount));
    if (arrived?.status === 'completed') return { kind: 'done', data: arrived };
    if (arrived?.status !== 'failed') return null;
    return answer?.kind === 'refused' ? answer : { kind: 'refused', refusal: {} };
  };
  return sendOrLook<unknown>(() => api.topUpWallet(paymentMethodId, amount), look);
}
