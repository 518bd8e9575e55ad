import { type Instant, local } from 'App/base/time';
import type { TextKey } from 'App/base/translations/en';

/** What the history shows only, or null for all. */
export interface FilterChoice {
  status: string | null;
  /** The type of transaction. */
  data: string | null;
  appName: string | null;
}

export const NO_CHOICE: FilterChoice = { status: null, data: null, appName: null };

/** The end is the first instant that no longer counts. */
export interface DateRange {
  start: Instant;
  end: Instant;
}

export interface HistoryParams extends FilterChoice {
  /** ISO 8601, with the offset from UTC of the app's country. */
  startDate: string;
  endDate: string;
  /** How many filters are on. */
  count: number;
}

export interface Option {
  value: string | null;
  title: TextKey | 'Mubla' | 'Korvi';
}

const ALL: Option = { value: null, title: 'wallet_all' };

export const STATUS: Option[] = [
  ALL,
  { value: 'completed', title: 'wallet_successful' },
  { value: 'failed', title: 'wallet_status_failed' },
];

export const DATA: Option[] = [
  ALL,
  { value: 'reimbursement', title: 'wallet_for_reimbursement' },
  { value: 'refund', title: 'wallet_booking_refund' },
  { value: 'top_up', title: 'wallet_for_top_up' },
  { value: 'payout', title: 'wallet_type_payout' },
  { value: 'payment', title: 'wallet_type_payment' },
];

export const APP: Option[] = [ALL, { value: 'mubla', title: 'Mubla' }, { value: 'korvi', title: 'Korvi' }];

interface Preset {
  id: string;
  title: TextKey;
  /** The number in the title. */
  days?: number;
  /** The first and the last day of the period, as days before today. */
  from: number;
  to: number;
}

export const DATE: Preset[] = [
  { id: '1', title: 'wallet_today', from: 0, to: 0 },
  { id: '2', title: 'wallet_yesterday', from: 1, to: 1 },
  { id: '3', title: 'wallet_past_days', days: 7, from: 7, to: 0 },
  { id: '4', title: 'wallet_past_days', days: 30, from: 30, to: 0 },
  { id: '5', title: 'wallet_past_days', days: 90, from: 90, to: 0 },
];

/** Marked when the filter opens, though it does not set the period. */
export const FIRST_PRESET = '4';

export const rangeOf = ({ from, to }: Preset, now: Instant = Date.now()): DateRange => {
  const today = local(now).startOf('day');
  return { start: today.subtract(from, 'day'), end: today.subtract(to - 1, 'day') };
};

/** The last month, to the minute. */
export const defaultRange = (now: Instant = Date.now()): DateRange => ({
  start: local(now).subtract(1, 'month'),
  end: local(now),
});

/** What "Show" hands to the history. */
export const historyParams = (choice: FilterChoice, { start, end }: DateRange): HistoryParams => ({
  ...choice,
  startDate: local(start).format(),
  endDate: local(end).format(),
  // The period is always chosen.
  count: 1 + Object.values(choice).filter((value) => value !== null).length,
});
