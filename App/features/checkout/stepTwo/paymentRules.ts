import { PAYMENT_TYPE, type PaymentType } from 'App/domain/payment/paymentTypes';
import type { CountryCode, PaymentMethod } from 'App/services/records';

const { CREDIT_CARD, E_WALLET, VIRTUAL_ACCOUNT, WALLET } = PAYMENT_TYPE;

export const primaryOf = (methods: readonly PaymentMethod[]) => methods.find(({ isPrimary }) => isPrimary);
const walletOf = (methods: readonly PaymentMethod[]) => methods.find(({ channel }) => channel === 'wallet');

/** The wallet needs a second method beside it. */
export const hasWalletAlone = (methods: readonly PaymentMethod[]) =>
  methods.length === 1 && methods[0]?.type === 'wallet';

/** In the order in which they are offered. */
export const choicesIn = (country: CountryCode | undefined): PaymentType[] => [
  country === 'ID' ? VIRTUAL_ACCOUNT : WALLET,
  CREDIT_CARD,
  E_WALLET,
];

export function firstChoice(country: CountryCode | undefined, methods: readonly PaymentMethod[]) {
  if (country !== 'ID') return WALLET;
  return primaryOf(methods) ? E_WALLET : VIRTUAL_ACCOUNT;
}

export interface Means {
  type: PaymentType;
  total: number;
  /** Of the wallet in the app; not known until it has loaded. */
  balance: number | undefined;
  methods: readonly PaymentMethod[];
}

export const isShort = ({ total, balance }: Pick<Means, 'total' | 'balance'>) =>
  balance !== undefined && total > balance;

/** What is paid on this screen is booked here; a bank or an e-wallet is chosen on the next one. */
const paysHere = ({ type, total }: Means) => total === 0 || type === WALLET || type === CREDIT_CARD;

/** The wallet needs a second method beside it, and a card has to be the primary one. */
function cannotPay(means: Means): boolean {
  const { type, total, balance = 0, methods } = means;
  if (type === WALLET) return total > balance || methods.length === 1;
  return type === CREDIT_CARD && primaryOf(methods)?.type === 'wallet';
}

export const payButtonOf = (means: Means) => ({
  title: paysHere(means) ? 'pay_btn' : 'next_btn',
  disabled: cannotPay(means),
});

type Way =
  | { to: 'request'; method?: PaymentMethod }
  | { to: 'BankOptionsScreen' | 'EWalletOptionsScreen' }
  /** There is nothing to pay with yet. */
  | { to: 'alert'; method?: PaymentMethod };

/** Where the button leads. The method becomes the member's primary one. */
export function wayToPay({ type, total, methods }: Means): Way {
  if (total === 0) return { to: 'request' };
  if (type === VIRTUAL_ACCOUNT) return { to: 'BankOptionsScreen' };
  if (type === E_WALLET) return { to: 'EWalletOptionsScreen' };
  const method = type === WALLET ? walletOf(methods) : primaryOf(methods);
  return { to: method && primaryOf(methods) ? 'request' : 'alert', method };
}
