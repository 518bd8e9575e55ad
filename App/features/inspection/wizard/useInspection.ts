import { t } from 'App/base/translations/Translator';
import { type InspectionNotes, keepHandedIn, note, notesOf, useNotes } from 'App/domain/inspection/notes';
import {
  dropPreviews,
  placeOf,
  previewOf,
  refusalOfShot,
  refusedShot,
  removeShot,
  sendShots,
  takeShots,
} from 'App/domain/inspection/photos';
import { type Shot, shotsOf } from 'App/domain/inspection/shots';
import { type InspectionType, isAllSent } from 'App/domain/inspection/submission';
import type { PickedPhoto } from 'App/platform/files/types';
import { onNetworkBack } from 'App/platform/network';
import { useIsHere } from 'App/requests/useIsHere';
import type { UploadResult } from 'App/services/photoUpload';
import type { Id, InspectionMediaKind } from 'App/services/records';
import { unsentOf, useUnsent } from 'App/services/unsentPhotos';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { useEffect, useRef } from 'react';

/** What the steps of an inspection work on. It is kept on the device until it is handed in. */
export interface Inspection {
  notes: InspectionNotes;
  /** As they are by now, for whoever has waited. */
  latestNotes: () => InspectionNotes;
  change: (changes: Partial<InspectionNotes>) => void;
  shotsOf: (kind: InspectionMediaKind) => Shot[];
  /** How many count: all but those that the service does not take. */
  countOf: (kind: InspectionMediaKind) => number;
  take: (kind: InspectionMediaKind, photos: readonly PickedPhoto[]) => Promise<UploadResult>;
  remove: (shot: Shot) => void;
  /** Photos that have not arrived. */
  unsent: number;
  /** Whether all photos have arrived then. */
  send: () => Promise<boolean>;
  /** A photo that the service does not take. */
  refused: () => ReturnType<typeof refusedShot>;
  /** It was handed in. */
  close: () => void;
}

/** Milliseconds. */
const MOMENT = 1500;
const pause = (time: number) => new Promise((done) => setTimeout(done, time));

const hasUnsent = (name: string) => Object.keys(unsentOf(placeOf(name))).length > 0;

/** Null for the moment until the device's copy is read. */
export function useInspection(bookingId: Id, type: InspectionType): Inspection | null {
  const name = `${bookingId}/${type}`;
  const notes = useNotes(name);
  const unsent = useUnsent(placeOf(name));
  const isHere = useIsHere();

  const isRead = notes !== null;
  const waiting = Object.keys(unsent).sort().join();
  const rounds = useRef(0);
  const sendAgain = async () => {
    rounds.current += 1;
    const round = rounds.current;
    if (!(await sendShots(name))) return;
    // The next photo, which may still be prepared, takes along what this one lost.
    await pause(MOMENT);
    if (round !== rounds.current || !isHere() || !hasUnsent(name)) return;
    const refusal = refusedShot(name)?.reason;
    const message = refusal
      ? t('shot_refused', { value: refusal })
      : t('Error uploading image. Please try again.');
    showFlashMessage(message, 'danger');
  };
  // Each new photo takes along those that did not get through before.
  useEffect(() => {
    if (isRead && waiting) void sendAgain();
  }, [isRead, waiting]);
  useEffect(() => onNetworkBack(() => void sendShots(name)), [name]);
  useEffect(
    () => () => {
      if (notesOf(name).isHandedIn) dropPreviews(name);
    },
    [name],
  );

  if (!notes) return null;
  const shots = (kind: InspectionMediaKind) =>
    shotsOf(notes, unsent, kind).map((shot) => ({
      ...shot,
      small: previewOf(name, shot.name),
      refusal: refusalOfShot(name, shot.name),
    }));
  return {
    notes,
    latestNotes: () => notesOf(name),
    change: (changes) => void note(name, () => changes),
    shotsOf: shots,
    countOf: (kind) => shots(kind).filter(({ refusal }) => !refusal).length,
    take: (kind, photos) => takeShots(name, kind, photos),
    remove: (shot) => removeShot(name, shot.name),
    unsent: Object.keys(unsent).length,
    send: async () => {
      await sendShots(name);
      return !hasUnsent(name);
    },
    refused: () => refusedShot(name),
    close: () => void keepHandedIn(name, (known) => isAllSent(type, known)),
  };
}
