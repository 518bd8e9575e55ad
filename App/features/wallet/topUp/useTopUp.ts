import { useT } from 'App/base/translations/Translator';
import { useSubmit } from 'App/requests/useSubmit';
import type { Id } from 'App/services/records';
import { useApi } from '../api/context';
import { useNotices } from '../api/useNotices';
import { useWalletNavigation } from '../navigation';
import { sendTopUp } from './sendTopUp';

/** A message that is shown at once would go with the page that is being left. */
const AFTER_LEAVING = 500;

/** Tops the wallet up, and tells what became of it. Calls `closeReview` when the card was charged, or may have been. */
export function useTopUp(closeReview: () => void) {
  const api = useApi();
  const t = useT();
  const { popTo } = useWalletNavigation();
  const { tellProblem, tellSuccess } = useNotices();

  /** The wallet's first page reads the balance and the latest transactions anew. */
  const leave = (tell?: () => void) => {
    popTo('walletView');
    if (tell) setTimeout(tell, AFTER_LEAVING);
  };
  return useSubmit({
    send: async (methodId: Id, amount: string) => {
      const outcome = api ? await sendTopUp(api, methodId, amount) : ({ kind: 'cancelled' } as const);
      // Here, so that it also happens under another page: whoever comes back must not be asked to confirm once more.
      if (outcome.kind === 'done' || (outcome.kind === 'failed' && outcome.isLost)) closeReview();
      return outcome.kind === 'done' ? { ...outcome, data: amount } : outcome;
    },
    onDone: (amount, isTold) => {
      const tell = () => tellSuccess(t('wallet_topped_up', { value: amount }), t('wallet_pull_to_refresh'));
      leave(isTold ? undefined : tell);
    },
    onRefused: ({ message }) => tellProblem('wallet_error', message || t('wallet_declined')),
    onFailed: (message, _, isLost) => {
      if (isLost) leave(() => tellProblem('wallet_outcome_unknown', t('wallet_check_first')));
      else void tellProblem('wallet_error_happened', message);
    },
    elsewhere: { done: 'wallet_topped_up_elsewhere', failed: 'wallet_failed_elsewhere' },
  });
}
