import type { InspectionType } from 'App/domain/inspection/inspections';
import {
  changeNotes,
  type InspectionNotes,
  inspectionName,
  photosStart,
  useNotes,
} from 'App/domain/inspection/openInspections';
import { type PhotoSet, usePhotoSet } from 'App/domain/photo/usePhotoSet';
import type { Id, InspectionMediaKind } from 'App/services/records';

/** What the steps of an inspection work on. The device keeps all of it until the inspection is handed in. */
export interface Inspection {
  notes: InspectionNotes;
  change: (changes: Partial<InspectionNotes>) => void;
  photos: PhotoSet;
  /** Photos count once they are taken, unless the service does not take them. */
  countPhotos: (kind: InspectionMediaKind) => number;
}

/** Null for the moment until the device's notes and photos are read. */
export function useInspection(bookingId: Id, type: InspectionType): Inspection | null {
  const name = inspectionName(bookingId, type);
  const notes = useNotes(name);
  const photos = usePhotoSet(photosStart(name));
  if (!notes || !photos) return null;
  return {
    notes,
    change: (changes) => void changeNotes(name, changes),
    photos,
    countPhotos: (kind) => photos.ofKind(kind).filter(({ refusal }) => refusal === undefined).length,
  };
}
