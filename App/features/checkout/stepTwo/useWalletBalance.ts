import { useT } from 'App/base/translations/Translator';
import { useKeepFresh } from 'App/requests/useKeepFresh';
import { useLoaded } from 'App/requests/useLoaded';
import { api } from 'App/services/api';
import { showMessage } from 'App/ui/windows/flashMessage';
import { useEffect, useRef } from 'react';

/** What the wallet in the app holds: read for each new total, and when the guest comes back from topping it up. */
export function useWalletBalance(total: number, isOffered: boolean) {
  const t = useT();
  const isAsked = useRef(false);
  const wallet = useLoaded(async () => {
    const isTold = isAsked.current;
    isAsked.current = false;
    const answer = await api.getWalletBalance();
    if (isTold && !answer.ok && answer.problem !== 'CANCEL_ERROR') {
      const description = [answer.status, answer.problem].filter(Boolean).join(' ');
      showMessage({ message: t('wallet_balance_failed'), description, type: 'danger' });
    }
    return answer;
  }, null);
  const { data, refusal, isFailed } = wallet;

  const load = async () => {
    if (!isOffered) return;
    isAsked.current = true;
    await wallet.load();
  };
  /** Without a word, as after an attempt to pay: what became of that counts more. */
  const refresh = async () => {
    if (isOffered) await wallet.refresh();
  };
  useKeepFresh(refresh, { onVisit: load });
  useEffect(() => {
    if (data) void load();
  }, [total]);

  return { balance: data?.walletBalance, hasFailed: isFailed || refusal !== null, load, refresh };
}
