import { useT } from 'App/base/translations/Translator';
import { api } from 'App/services/api';
import { useLoaded } from 'App/services/useLoaded';
import { showMessage } from 'App/ui/flashMessage';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

/**
 * What the wallet in the app holds: read anew for each new total, when the guest comes back from topping it up, and after
 * each attempt to pay.
 */
export function useWalletBalance(total: number, isWanted: boolean) {
  const t = useT();
  const { data, load, isFailed, refusal } = useLoaded(async () => {
    const answer = await api.getWalletBalance();
    if (!answer.ok && answer.problem !== 'CANCEL_ERROR') {
      const description = [answer.status, answer.problem].filter(Boolean).join(' ');
      showMessage({ message: t('wallet_balance_failed'), description, type: 'danger' });
    }
    return answer;
  }, null);
  const latest = useRef(load);
  latest.current = load;
  useFocusEffect(
    useCallback(() => {
      if (isWanted) void latest.current();
    }, [total, isWanted]),
  );
  return { balance: data?.walletBalance, hasFailed: isFailed || refusal !== null, load };
}
