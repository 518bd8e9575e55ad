import { id, mainList, maybe, number, type Of, or, record, text, word } from 'App/base/shape';

const money = maybe(record({ symbol: maybe(text) }));

export const WalletBalance = record({ walletBalance: number, currency: money });
export type WalletBalance = Of<typeof WalletBalance>;

/** One movement of money in the app's own wallet. */
export const WalletTransaction = record({
  id,
  type: word<
    'transfer_in' | 'transfer_out' | 'payment' | 'refund' | 'reimbursement' | 'payout' | 'reverse' | 'top_up'
  >(),
  /** What the money was for, such as "booking". */
  entity: maybe(text),
  entityId: maybe(id),
  status: word<'completed' | 'pending' | 'failed'>(),
  /** Below 0 when the money went out. */
  amount: number,
  currency: money,
  app: maybe(record({ name: maybe(text) })),
  createdAt: or(text, ''),
  updatedAt: or(text, ''),
});
export type WalletTransaction = Of<typeof WalletTransaction>;

export const WalletTransactions = record({ data: mainList(WalletTransaction), total: or(number, 0) });
export type WalletTransactions = Of<typeof WalletTransactions>;

/** The smallest and the largest amount of a top-up. */
export const TopUpLimits = record({ min: number, dailyLimit: number });
export type TopUpLimits = Of<typeof TopUpLimits>;
