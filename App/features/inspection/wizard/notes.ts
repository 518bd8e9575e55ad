import { flag, list, type Of, or, record, table, text } from 'App/base/shape';
import { storedRecord } from 'App/base/storedRecord';
import { storage } from 'App/platform/storage';
import { CarPart, Media } from 'App/services/records';
import { onToken } from 'App/services/session';
import { OPEN_INSPECTIONS } from 'App/services/signInStore';
import { useEffect, useSyncExternalStore } from 'react';

/** What the guest has done of one inspection. */
const InspectionNotes = record({
  /** Those that have arrived, by the names that they were taken under. */
  photos: or(table(Media), {}),
  damages: list(CarPart),
  condition: or(text, ''),
  /** As typed. */
  mileage: or(text, ''),
  /** It was sent once, and the answer did not come: it may have arrived. */
  isSent: or(flag, false),
  /** It has arrived, and its host may still turn it down. */
  isHandedIn: or(flag, false),
});
export type InspectionNotes = Of<typeof InspectionNotes>;

const NONE: InspectionNotes = {
  photos: {},
  damages: [],
  condition: '',
  mileage: '',
  isSent: false,
  isHandedIn: false,
};

type AllNotes = Readonly<Record<string, InspectionNotes>>;

/** Null until the device's copy is read, and after a sign-out. */
let all: AllNotes | null = null;
const listeners = new Set<() => void>();

function show(next: AllNotes | null): void {
  all = next;
  for (const listener of listeners) listener();
}

async function read(): Promise<void> {
  if (all) return;
  const stored = await storedRecord(OPEN_INSPECTIONS, table(InspectionNotes));
  if (!all) show(stored ?? {});
}

let lastWrite: Promise<unknown> = Promise.resolve();

/** One after the other, so that the newest is what stays. A device that keeps nothing works until the app is closed. */
function write(): Promise<unknown> {
  lastWrite = lastWrite
    .then(() => all && storage.set(OPEN_INSPECTIONS, JSON.stringify(all)))
    .catch((error) => console.error('The inspection could not be kept:', error));
  return lastWrite;
}

// What the device holds of the member goes with the sign-out; here it must not meet whoever comes next.
onToken((token) => {
  if (token === null) show(null);
});

/** Settles when the device has it. */
export async function note(
  inspection: string,
  change: (notes: InspectionNotes) => Partial<InspectionNotes>,
): Promise<void> {
  if (!all) return;
  const notes = notesOf(inspection);
  show({ ...all, [inspection]: { ...notes, isHandedIn: false, ...change(notes) } });
  await write();
}

export const notesOf = (inspection: string): InspectionNotes => all?.[inspection] ?? NONE;

/** A guest whose host turns the inspection down goes on from what they had. The ones before it were agreed on by now. */
export function handedIn(inspection: string): void {
  const open = Object.entries(all ?? {}).filter(([, { isHandedIn }]) => !isHandedIn);
  if (all) show({ ...Object.fromEntries(open), [inspection]: { ...notesOf(inspection), isHandedIn: true } });
  void write();
}

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** Null for the moment until they are read. */
export function useNotes(inspection: string): InspectionNotes | null {
  const notes = useSyncExternalStore(subscribe, () => all);
  useEffect(() => void read(), []);
  return notes && (notes[inspection] ?? NONE);
}
