/*
 * Joins two sources into one answer: photos held under a key prefix, looked up on each render, and
 * stored notes, read in an effect, so the answer may turn true after the first render.
 */
import { flag, or, record, table } from 'App/base/shape';
import { storedRecord } from 'App/base/storedRecord';
import { OPEN_INSPECTIONS } from 'App/services/signInStore';
import { useUnsent } from 'App/services/unsentPhotos';
import { useEffect, useState } from 'react';

const Notes = record({ isHandedIn: or(flag, false) });

/**
 * Empty objects, arrays and strings count as nothing: `{}` and '' give false, '100' gives true.
 */
const isSomething = (value: unknown) =>
  typeof value === 'object' && value !== null ? Object.keys(value).length > 0 : Boolean(value);

async function hasOpenNotes(): Promise<boolean> {
  const all = (await storedRecord(OPEN_INSPECTIONS, table(Notes))) ?? {};
  // `isHandedIn` is among these values too, but is false here.
  return Object.values(all).some((notes) => !notes.isHandedIn && Object.values(notes).some(isSomething));
}

/** Whether the device holds photos or notes of an inspection that nobody else has yet. Looked up whenever `isAsked`. */
export function useUnsentInspection(isAsked: boolean): boolean {
  const photos = useUnsent('inspection/');
  const [hasNotes, setNotes] = useState(false);
  useEffect(() => {
    // A failed read keeps the last answer.
    if (isAsked) hasOpenNotes().then(setNotes, () => undefined);
  }, [isAsked]);
  return hasNotes || isSomething(photos);
}
