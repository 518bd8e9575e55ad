import { type Shape, table } from 'App/base/shape';
import { storedRecord } from 'App/base/storedRecord';
import { oneTabAtATime, onStoredElsewhere } from 'App/platform/otherTabs';
import { storage } from 'App/platform/storage';
import { useEffect, useSyncExternalStore } from 'react';
import { onToken } from './session';

type Rows<Row> = Readonly<Record<string, Row>>;

/**
 * What the member has begun, by names, kept on the device until they end it. The key belongs into `MEMBER_NOTES` of
 * `signInStore`.
 */
export function memberTable<Row>(key: string, shape: Shape<Row>) {
  /** Null until the device's copy is read, and after a sign-out. */
  let all: Rows<Row> | null = null;
  const listeners = new Set<() => void>();

  const show = (next: Rows<Row> | null) => {
    all = next;
    for (const listener of listeners) listener();
  };

  const stored = async (): Promise<Rows<Row>> => (await storedRecord(key, table(shape))) ?? {};

  const read = async () => {
    if (all) return;
    const rows = await stored();
    if (!all) show(rows);
  };

  type Change = (rows: Rows<Row>) => Rows<Row>;
  let unwritten: Change[] = [];
  let lastJob: Promise<unknown> = Promise.resolve();
  /** It writes all that comes before it begins: somebody may type. */
  let nextJob: Promise<unknown> | null = null;

  const write = async () => {
    const changes = unwritten;
    unwritten = [];
    nextJob = null;
    if (!all) return;
    // On top of what is stored: another tab may have added to it.
    const known = await stored();
    const next = changes.reduce((rows, change) => change(rows), known);
    if (next !== known) await storage.set(key, JSON.stringify(next));
    // What was changed meanwhile is shown already.
    if (all && unwritten.length === 0) show(next);
  };

  const keep = (change: Change): Promise<unknown> => {
    unwritten.push(change);
    if (nextJob) return nextJob;
    lastJob = lastJob
      .then(() => oneTabAtATime(key, write))
      // A device that keeps nothing works until the app is closed.
      .catch((error) => {
        nextJob = null;
        console.error(`${key} could not be kept:`, error);
      });
    nextJob = lastJob;
    return lastJob;
  };

  onStoredElsewhere((change) => {
    if (change.key === key) void keep((rows) => rows);
  });

  // What the device holds of the member goes with the sign-out; here it must not meet whoever comes next.
  onToken((token) => {
    if (token === null) show(null);
  });

  const subscribe = (listener: () => void) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  };

  return {
    stored,
    /** Settles when the device has all changes. */
    written: () => lastJob,
    row: (name: string): Row | undefined => all?.[name],
    /** Seen at once; settles when the device has it. */
    change: async (how: (rows: Rows<Row>) => Rows<Row>): Promise<void> => {
      if (!all) return;
      show(how(all));
      await keep(how);
    },
    /** Null for the moment until the table is read. */
    useRow: (name: string): Row | undefined | null => {
      const row = useSyncExternalStore(subscribe, () => (all === null ? null : all[name]));
      useEffect(() => void read(), []);
      return row;
    },
  };
}
