import { type Shape, table } from 'App/base/shape';
import { sharedValue } from 'App/base/sharedValue';
import { parseRecord, storedRecord } from 'App/base/storedRecord';
import { onStoredElsewhere } from 'App/platform/otherTabs';
import { storage } from 'App/platform/storage';
import { useEffect, useSyncExternalStore } from 'react';
import { onToken } from './session';

type Rows<Row> = Readonly<Record<string, Row>>;

/**
 * Records that screens keep for the member on the device, such as what was written and not yet sent, by names. The key
 * belongs into `MEMBER_NOTES` of `signInStore`, so that the records go when the member does.
 */
export function memberTable<Row>(key: string, shape: Shape<Row>) {
  /** Null until the device's copy is read, and after a sign-out. */
  const rows = sharedValue<Rows<Row> | null>(null);

  const readRows = async (): Promise<Rows<Row>> => {
    const stored = rows.get() ?? (await storedRecord(key, table(shape))) ?? {};
    if (!rows.get()) rows.set(stored);
    return rows.get() ?? stored;
  };

  // The tab that wrote last is right.
  onStoredElsewhere((change) => {
    if (change.key === key && rows.get()) rows.set(parseRecord(change.value, table(shape)) ?? {});
  });

  // The sign-out removes the stored copy. This one must not show the next member what the last one wrote.
  onToken((token) => {
    if (token === null) rows.set(null);
  });

  return {
    /** All rows, also before any screen has shown one. */
    stored: readRows,
    row: (name: string): Row | undefined => rows.get()?.[name],
    /** Shows the change at once; settles when the device has stored it. */
    change: async (how: (rows: Rows<Row>) => Rows<Row>): Promise<void> => {
      const known = rows.get();
      if (!known) return;
      const next = how(known);
      rows.set(next);
      // A device that can't store the change still shows it until the app is closed.
      await storage
        .set(key, JSON.stringify(next))
        .catch((error) => console.error(`${key} could not be stored:`, error));
    },
    /** Undefined when there is no such row, null as long as nobody knows. */
    useRow: (name: string): Row | undefined | null => {
      const row = useSyncExternalStore(rows.subscribe, () => {
        const all = rows.get();
        return all === null ? null : all[name];
      });
      useEffect(() => void readRows(), []);
      return row;
    },
  };
}
