import { flag, list, number, type Of, or, record, table, text } from 'App/base/shape';
import { storedRecord } from 'App/base/storedRecord';
import { oneTabAtATime, onStoredElsewhere } from 'App/platform/otherTabs';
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
  /** What was sent last, as text. It may have arrived although no answer came. */
  sent: or(text, ''),
  /** How many of its kind the host has turned down, as far as the guest was told here. */
  refusals: or(number, 0),
  /** It has arrived, and its host may still turn it down. */
  isHandedIn: or(flag, false),
});
export type InspectionNotes = Of<typeof InspectionNotes>;

const NONE: InspectionNotes = {
  photos: {},
  damages: [],
  condition: '',
  mileage: '',
  sent: '',
  refusals: 0,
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

const stored = async (): Promise<AllNotes> =>
  (await storedRecord(OPEN_INSPECTIONS, table(InspectionNotes))) ?? {};

async function read(): Promise<void> {
  if (all) return;
  const notes = await stored();
  if (!all) show(notes);
}

let lastJob: Promise<unknown> = Promise.resolve();

/** One after the other, each on top of what is stored: another tab may have added to it. */
function keep(change: (notes: AllNotes) => AllNotes): Promise<unknown> {
  const write = async () => {
    if (!all) return;
    const known = await stored();
    const next = change(known);
    if (next !== known) await storage.set(OPEN_INSPECTIONS, JSON.stringify(next));
    // What was changed meanwhile is shown already, and is still to be written.
    if (all && lastJob === job) show(next);
  };
  // A device that keeps nothing works until the app is closed.
  const job: Promise<unknown> = lastJob
    .then(() => oneTabAtATime(OPEN_INSPECTIONS, write))
    .catch((error) => console.error('The inspection could not be kept:', error));
  lastJob = job;
  return job;
}

async function change(how: (notes: AllNotes) => AllNotes): Promise<void> {
  if (!all) return;
  show(how(all));
  await keep(how);
}

onStoredElsewhere(({ key }) => {
  if (key === OPEN_INSPECTIONS) void keep((notes) => notes);
});

// What the device holds of the member goes with the sign-out; here it must not meet whoever comes next.
onToken((token) => {
  if (token === null) show(null);
});

/** Settles when the device has it. */
export const note = (
  inspection: string,
  how: (notes: InspectionNotes) => Partial<InspectionNotes>,
): Promise<void> =>
  change((notes) => {
    const known = notes[inspection] ?? NONE;
    return { ...notes, [inspection]: { ...known, isHandedIn: false, ...how(known) } };
  });

export const notesOf = (inspection: string): InspectionNotes => all?.[inspection] ?? NONE;

/** Of those that were handed in. More trips than these are not under way at once. */
const KEPT = 8;

/**
 * A guest whose host turns the inspection down goes on from what they had. What another window has added since it was
 * sent, by `isAllOf`, is still to be handed in.
 */
export const keepHandedIn = (
  inspection: string,
  isAllOf: (notes: InspectionNotes) => boolean,
): Promise<void> =>
  change(({ [inspection]: known = NONE, ...others }) => {
    const handedIn = Object.keys(others).filter((name) => others[name]?.isHandedIn);
    const outdated = new Set(handedIn.slice(0, -KEPT));
    const kept = Object.entries(others).filter(([name]) => !outdated.has(name));
    return { ...Object.fromEntries(kept), [inspection]: { ...known, isHandedIn: isAllOf(known) } };
  });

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
