import { flag, list, number, type Of, or, record, table, text } from 'App/base/shape';
import { memberTable } from 'App/services/memberTable';
import { CarPart, Media } from 'App/services/records';
import { OPEN_INSPECTIONS } from 'App/services/signInStore';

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

/** By booking and type, such as "12/start". */
const inspections = memberTable(OPEN_INSPECTIONS, InspectionNotes);

/** Settles when the device has it. */
export const note = (
  inspection: string,
  how: (notes: InspectionNotes) => Partial<InspectionNotes>,
): Promise<void> =>
  inspections.change((notes) => {
    const known = notes[inspection] ?? NONE;
    return { ...notes, [inspection]: { ...known, isHandedIn: false, ...how(known) } };
  });

export const notesOf = (inspection: string): InspectionNotes => inspections.row(inspection) ?? NONE;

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
  inspections.change(({ [inspection]: known = NONE, ...others }) => {
    const handedIn = Object.keys(others).filter((name) => others[name]?.isHandedIn);
    const outdated = new Set(handedIn.slice(0, -KEPT));
    const kept = Object.entries(others).filter(([name]) => !outdated.has(name));
    return { ...Object.fromEntries(kept), [inspection]: { ...known, isHandedIn: isAllOf(known) } };
  });

/** Null for the moment until they are read. */
export function useNotes(inspection: string): InspectionNotes | null {
  const notes = inspections.useRow(inspection);
  return notes === null ? null : (notes ?? NONE);
}
