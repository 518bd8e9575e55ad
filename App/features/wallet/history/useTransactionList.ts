import { local } from 'App/base/time';
import type { WalletTransaction } from 'App/services/records';
import { useEffect, useMemo } from 'react';
import { usePull } from '../api/usePull';
import { useRead } from '../api/useRead';
import type { HistoryParams } from './filters';

interface Section {
  /** The name of a month. Of two years, the same months share one. */
  title: string;
  data: WalletTransaction[];
}

/** The months stand where their newest transaction does. */
export function groupByMonth(rows: readonly WalletTransaction[]): Section[] {
  const months = new Map<string, WalletTransaction[]>();
  for (const row of rows) {
    const title = local(row.createdAt).format('MMMM');
    months.set(title, [...(months.get(title) ?? []), row]);
  }
  return [...months].map(([title, data]) => ({ title, data }));
}

/** All transactions that the filter lets through. */
export function useTransactionList({
  data: type,
  status,
  startDate,
  endDate,
  appName,
}: Partial<HistoryParams> = {}) {
  const { data, view, load, reload } = useRead((api) =>
    api.getTransactionsFilter({
      type,
      status,
      appName,
      fromTimestamp: startDate,
      toTimestamp: endDate,
    }),
  );
  useEffect(() => void load(), [type, status, startDate, endDate, appName]);
  const sections = useMemo(() => groupByMonth(data?.data ?? []), [data]);
  return { sections, view, load, pull: usePull(reload) };
}
