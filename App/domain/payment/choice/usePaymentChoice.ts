import { useT } from 'App/base/translations/Translator';
import { useKeepFresh } from 'App/requests/useKeepFresh';
import { useLoaded } from 'App/requests/useLoaded';
import { api } from 'App/services/api';
import type { PaymentMethod } from 'App/services/records';
import { useAppDispatch, useAppSelector } from 'App/state';
import payment from 'App/state/payment';
import { showMessage } from 'App/ui/windows/flashMessage';
import { useEffect, useRef, useState } from 'react';
import { PAYMENT_TYPE, type PaymentType } from '../paymentTypes';
import { hasWalletAlone } from './paymentMeans';

/** The balance of the wallet in the app. Read for each new total, and when the guest comes back from topping it up. */
function useWalletBalance(total: number, isOffered: boolean) {
  const t = useT();
  const showsFailure = useRef(false);
  const wallet = useLoaded(async () => {
    const isShown = showsFailure.current;
    showsFailure.current = false;
    const answer = await api.getWalletBalance();
    if (isShown && !answer.ok && answer.problem !== 'CANCEL_ERROR') {
      const description = [answer.status, answer.problem].filter(Boolean).join(' ');
      showMessage({ message: t('wallet_balance_failed'), description, type: 'danger' });
    }
    return answer;
  }, null);
  const { data, refusal, isFailed } = wallet;

  const load = async () => {
    if (!isOffered) return;
    showsFailure.current = true;
    await wallet.load();
  };
  /** Shows no message when it fails, as after PAY: that message would hide what became of the booking. */
  const refresh = async () => {
    if (isOffered) await wallet.refresh();
  };
  useKeepFresh(refresh, { onVisit: load });
  useEffect(() => {
    if (data) void load();
  }, [total]);

  return { balance: data?.walletBalance, hasFailed: isFailed || refusal !== null, load, refresh };
}

interface Offer {
  total: number;
  /** The ways to pay, in the order in which they are shown. */
  choices: readonly PaymentType[];
  firstChoice: (methods: readonly PaymentMethod[]) => PaymentType;
  /** Elsewhere a wallet pays only when there is a card beside it. */
  walletPaysAlone?: boolean;
}

/** How somebody wants to pay, and what they have to pay with. `PaymentChoice` shows it. */
export function usePaymentChoice({ total, choices, firstChoice, walletPaysAlone }: Offer) {
  const t = useT();
  const dispatch = useAppDispatch();
  const methods = useAppSelector((state) => state.payment.list);
  // Null until somebody asks for the first time.
  const isLoadingMethods = useAppSelector((state) => state.payment.fetching !== false);
  const hasListFailed = useAppSelector((state) => state.payment.error === true);
  const [type, setType] = useState(() => firstChoice(methods));
  /** PAY was pressed without a card or wallet to pay with. */
  const [isMethodMissing, setMissing] = useState(false);
  const wallet = useWalletBalance(total, choices.includes(PAYMENT_TYPE.WALLET));
  const loadMethods = () => void dispatch(payment.paymentListRequest());
  // Also at each return: the first money in the wallet makes it a method, too.
  useKeepFresh(loadMethods, { onVisit: loadMethods });
  const setMethodMissing = (isMissing: boolean) => {
    setMissing(isMissing && !hasListFailed);
    if (!isMissing || !hasListFailed) return;
    // They may well have a card: it could only not be loaded.
    showMessage({ message: t('network_error'), type: 'danger' });
    loadMethods();
  };
  /** To be called after PAY. It may have failed because the card was removed on another device. */
  const refresh = () => {
    void wallet.refresh();
    loadMethods();
  };
  const means = { type, total, balance: wallet.balance, methods };
  const needsCard = !walletPaysAlone && hasWalletAlone(methods);
  return {
    choices,
    means,
    wallet,
    refresh,
    needsCard,
    setType,
    isLoadingMethods,
    hasListFailed,
    isMethodMissing,
    setMethodMissing,
  };
}

export type Paying = ReturnType<typeof usePaymentChoice>;
