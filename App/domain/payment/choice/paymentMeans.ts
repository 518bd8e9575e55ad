import type { CountryCode, PaymentMethod } from 'App/services/records';
import { PAYMENT_TYPE, type PaymentType } from '../paymentTypes';

const { CREDIT_CARD, E_WALLET, VIRTUAL_ACCOUNT, WALLET } = PAYMENT_TYPE;

export const primaryOf = (methods: readonly PaymentMethod[]) => methods.find(({ isPrimary }) => isPrimary);
export const walletOf = (methods: readonly PaymentMethod[]) =>
  methods.find(({ channel }) => channel === 'wallet');

/** A wallet pays only when there is another method beside it. */
export const hasWalletAlone = (methods: readonly PaymentMethod[]) =>
  methods.length === 1 && methods[0]?.type === 'wallet';

export interface Means {
  type: PaymentType;
  total: number;
  /** The balance of the wallet in the app. Undefined until it has loaded. */
  balance: number | undefined;
  methods: readonly PaymentMethod[];
}

export const isShort = ({ total, balance }: Pick<Means, 'total' | 'balance'>) =>
  balance !== undefined && total > balance;

/** What the person pays from. Undefined where they have none of the chosen kind. */
export function methodOf({ type, methods }: Pick<Means, 'type' | 'methods'>): PaymentMethod | undefined {
  if (type === WALLET) return walletOf(methods);
  const primary = primaryOf(methods);
  return primary?.type === 'card' ? primary : undefined;
}

/**
 * The ways to pay a bill in the money of that country, in the order in which people see them. `isAbroad`: they are in the
 * other country. Nobody can see or fill their wallet in Indonesia.
 */
export const choicesIn = (country: CountryCode, isAbroad: boolean): PaymentType[] => [
  ...(country === 'ID' ? [VIRTUAL_ACCOUNT] : isAbroad ? [] : [WALLET]),
  CREDIT_CARD,
  E_WALLET,
];

/** Few people have a bank or an e-wallet in another country. */
export function firstChoice(country: CountryCode, isAbroad: boolean, methods: readonly PaymentMethod[]) {
  if (isAbroad) return CREDIT_CARD;
  if (country !== 'ID') return WALLET;
  return primaryOf(methods) ? E_WALLET : VIRTUAL_ACCOUNT;
}
