import { flag, list, type Of, or, record, text } from 'App/base/shape';
import { memberTable } from 'App/services/memberTable';
import { discardPhoto, photosOf, readPhotos } from 'App/services/photos';
import { CarPart, type Id } from 'App/services/records';
import { OPEN_INSPECTIONS } from 'App/services/signInStore';
import type { InspectionType } from './inspections';

/** What the guest has marked and written in one inspection. Its photos lie beside it, under `photosStart`. */
const InspectionNotes = record({
  damages: list(CarPart),
  condition: or(text, ''),
  /** As typed. */
  mileage: or(text, ''),
  /** The back end has it. Its photos and notes stay here, in case the host rejects them. */
  isHandedIn: or(flag, false),
});
export type InspectionNotes = Of<typeof InspectionNotes>;

const NONE: InspectionNotes = { damages: [], condition: '', mileage: '', isHandedIn: false };

const inspections = memberTable(OPEN_INSPECTIONS, InspectionNotes);

/** Such as "12/start". */
export const inspectionName = (bookingId: Id, type: InspectionType) => `${bookingId}/${type}`;

const PHOTOS = 'inspection/';

/** The names of all photos of an inspection begin so. */
export const photosStart = (inspection: string) => `${PHOTOS}${inspection}/`;

/** Null for the moment until the device's notes are read. */
export function useNotes(inspection: string): InspectionNotes | null {
  const notes = inspections.useRow(inspection);
  return notes === null ? null : (notes ?? NONE);
}

/** The notes as they are at this moment: a screen's own copy may be older by the time its photos are sent. */
export const notesOf = (inspection: string): InspectionNotes => inspections.row(inspection) ?? NONE;

export const changeNotes = (inspection: string, changes: Partial<InspectionNotes>): Promise<void> =>
  inspections.change((all) => ({ ...all, [inspection]: { ...NONE, ...all[inspection], ...changes } }));

/** Call when the back end has the inspection. What the device still holds of earlier ones is forgotten. */
export async function markHandedIn(inspection: string): Promise<void> {
  await inspections.change((all) => {
    const open = Object.entries(all).filter(([, { isHandedIn }]) => !isHandedIn);
    return { ...Object.fromEntries(open), [inspection]: { ...NONE, ...all[inspection], isHandedIn: true } };
  });
  for (const photo of Object.keys(photosOf(PHOTOS))) {
    if (!inspections.row(inspectionOf(photo))) discardPhoto(PHOTOS + photo);
  }
}

/** Of a photo such as "12/start/covers/1700000000000-00". */
const inspectionOf = (photo: string) => photo.split('/', 2).join('/');

/** Whether the device holds photos or notes of an inspection that was not handed in: with a sign-out they are lost. */
export async function hasOpenInspection(): Promise<boolean> {
  const [all] = await Promise.all([inspections.stored(), readPhotos()]);
  const isOpen = (inspection: string) => !all[inspection]?.isHandedIn;
  const hasNotes = ({ damages, condition, mileage }: InspectionNotes) =>
    damages.length > 0 || Boolean(condition || mileage);
  return (
    Object.keys(photosOf(PHOTOS)).some((photo) => isOpen(inspectionOf(photo))) ||
    Object.entries(all).some(([inspection, notes]) => isOpen(inspection) && hasNotes(notes))
  );
}
