import { type Instant, local } from 'App/base/time';
import type { WalletTransaction } from 'App/services/records';

const SUFFIXES: Record<number, string> = { 1: 'st', 2: 'nd', 3: 'rd' };

const suffixOf = (day: number) => (day > 10 && day < 14 ? 'th' : (SUFFIXES[day % 10] ?? 'th'));

/** "3rd Mar 2023, 14:05", in Indonesian "3 Mar 2023, 14:05". */
export function formatMoment(instant: Instant): string {
  const moment = local(instant);
  if (!moment.isValid()) return '';
  const suffix = moment.locale() === 'en' ? suffixOf(moment.date()) : '';
  return `${moment.date()}${suffix} ${moment.format('MMM YYYY, HH:mm')}`;
}

type Sum = Pick<WalletTransaction, 'amount' | 'status'>;

/** Money that has come in carries a plus sign. */
export const signedAmount = ({ amount, status }: Sum) =>
  `${amount >= 0 && status === 'completed' ? '+' : ''}${amount.toFixed(2)}`;

/** How a transaction's row draws its amount. */
export function amountLook({ amount, status }: Sum): 'in' | 'out' | 'failed' | 'plain' {
  if (amount < 0) return 'out';
  if (status === 'completed') return 'in';
  return status === 'failed' ? 'failed' : 'plain';
}
