import type { PaymentMethod } from 'App/services/records';
import { PAYMENT_TYPE, type PaymentType } from '../paymentTypes';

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
  if (type === PAYMENT_TYPE.WALLET) return walletOf(methods);
  const primary = primaryOf(methods);
  return primary?.type === 'card' ? primary : undefined;
}
