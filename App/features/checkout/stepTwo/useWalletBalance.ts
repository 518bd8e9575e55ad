import { useT } from 'App/base/translations/Translator';
import { useLoaded } from 'App/requests/useLoaded';
import { api } from 'App/services/api';
import { showMessage } from 'App/ui/windows/flashMessage';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

/** What the wallet in the app holds: read for each new total, and when the guest comes back from topping it up. */
export function useWalletBalance(total: number, isOffered: boolean) {
  const t = useT();
  const isQuiet = useRef(false);
  const { data, load, isFailed, refusal } = useLoaded(async () => {
    const isAsked = !isQuiet.current;
    isQuiet.current = false;
    const answer = await api.getWalletBalance();
    if (isAsked && !answer.ok && answer.problem !== 'CANCEL_ERROR') {
      const description = [answer.status, answer.problem].filter(Boolean).join(' ');
      showMessage({ message: t('wallet_balance_failed'), description, type: 'danger' });
    }
    return answer;
  }, null);
  const latest = useRef(load);
  latest.current = load;
  useFocusEffect(
    useCallback(() => {
      if (isOffered) void latest.current();
    }, [total, isOffered]),
  );

  /** After an attempt to pay, of which the guest is told at the same time: that counts more than a failure here. */
  const refresh = () => {
    isQuiet.current = true;
    if (isOffered) void latest.current();
  };
  return { balance: data?.walletBalance, hasFailed: isFailed || refusal !== null, load, refresh };
}
