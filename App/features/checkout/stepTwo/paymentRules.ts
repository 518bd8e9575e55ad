import { hasWalletAlone, type Means, primaryOf, walletOf } from 'App/domain/payment/choice/paymentMeans';
import { PAYMENT_TYPE } from 'App/domain/payment/paymentTypes';
import type { PaymentMethod } from 'App/services/records';

const { CREDIT_CARD, E_WALLET, VIRTUAL_ACCOUNT, WALLET } = PAYMENT_TYPE;

/** Whether PAY books at once. Otherwise the next page asks for the bank or the e-wallet. */
const paysHere = ({ type, total }: Means) => total === 0 || type === WALLET || type === CREDIT_CARD;

/** A wallet needs enough money and a card beside it. A card has to be the primary method. Where all is free, none is needed. */
function cannotPay(means: Means): boolean {
  const { type, total, balance = 0, methods } = means;
  if (total === 0) return false;
  if (type === WALLET) return total > balance || hasWalletAlone(methods);
  return type === CREDIT_CARD && primaryOf(methods)?.type === 'wallet';
}

export const payButtonOf = (means: Means) => ({
  title: paysHere(means) ? ('pay_btn' as const) : ('next_btn' as const),
  disabled: cannotPay(means),
});

type Way =
  | { to: 'request'; method?: PaymentMethod }
  | { to: 'BankOptionsScreen' | 'EWalletOptionsScreen' }
  /** The guest has no card or wallet yet. */
  | { to: 'alert'; method?: PaymentMethod };

/** What a press of the button leads to. `method` becomes the guest's primary one. */
export function wayToPay({ type, total, methods }: Means): Way {
  if (total === 0) return { to: 'request' };
  if (type === VIRTUAL_ACCOUNT) return { to: 'BankOptionsScreen' };
  if (type === E_WALLET) return { to: 'EWalletOptionsScreen' };
  const method = type === WALLET ? walletOf(methods) : primaryOf(methods);
  return { to: method && primaryOf(methods) ? 'request' : 'alert', method };
}
