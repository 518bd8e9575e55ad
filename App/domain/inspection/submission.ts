import type {
  Booking,
  BookingInspection,
  ChangedBooking,
  InspectionMediaKind,
  InspectionSubmission,
  Position,
} from 'App/services/records';
import type { InspectionNotes } from './notes';
import { arrivedOf } from './shots';
import { standingInspection } from './standingInspection';

/** At pick-up or at return. */
export type InspectionType = BookingInspection['type'];

/** On the dispatch road the host looks at the inspection before it goes on. */
export type Road = 'direct' | 'dispatch';

export const roadOf = ({ meta, deliveryAddress }: Pick<Booking, 'meta' | 'deliveryAddress'>): Road =>
  meta?.bookingAddon?.slug === 'with-driver' || deliveryAddress ? 'direct' : 'dispatch';

/** Which operation takes it. */
export const OPERATIONS = {
  start: { direct: 'inspection', dispatch: 'inspectionWithAddon' },
  end: { direct: 'inspection', dispatch: 'returnCarInspectionWithAddon' },
} as const satisfies Record<InspectionType, Record<Road, string>>;

const KINDS: Record<InspectionType, readonly InspectionMediaKind[]> = {
  start: ['covers', 'back', 'front', 'left', 'right', 'odometer'],
  end: ['return', 'odometer', 'highlights'],
};

function contentOf(type: InspectionType, notes: InspectionNotes) {
  const { mileage, condition, damages } = notes;
  const media = Object.fromEntries(KINDS[type].map((kind) => [kind, arrivedOf(notes, kind)]));
  return { mileage, condition, ...(type === 'start' && { damages }), media };
}

/** Tells whether anything was changed since it was sent. */
export const textOf = (type: InspectionType, notes: InspectionNotes) =>
  JSON.stringify(contentOf(type, notes));

export const isAllSent = (type: InspectionType, notes: InspectionNotes) => textOf(type, notes) === notes.sent;

export const submissionOf = (
  type: InspectionType,
  bookingId: Booking['id'],
  notes: InspectionNotes,
  { lat, lng }: Position,
): InspectionSubmission => ({
  ...contentOf(type, notes),
  bookingId,
  location: { type: 'Point', coordinates: [lng, lat] },
});

/** The inspection that waits for the host's answer. */
export const pendingOf = ({ bookingInspection = [] }: ChangedBooking) =>
  bookingInspection.find(({ status }) => status === 'pending');

const ofType = ({ bookingInspection = [] }: ChangedBooking, type: InspectionType) =>
  bookingInspection.filter((inspection) => inspection.type === type);

export const refusalsOf = (booking: ChangedBooking, type: InspectionType) =>
  ofType(booking, type).filter(({ status }) => status === 'rejected').length;

/** "refused" by the host, and not one of the `known` inspections that the guest has heard of. */
export type Fate = 'unknown' | 'waiting' | 'agreed' | 'refused';

/** What has become of an inspection whose answer was lost. */
export function fateOf(now: ChangedBooking, known: number, type: InspectionType): Fate {
  if (type === 'start' ? now.bookingStartAt : now.bookingEndAt) return 'agreed';
  const standing = standingInspection(ofType(now, type), type);
  if (standing) return standing.status === 'accepted' ? 'agreed' : 'waiting';
  return refusalsOf(now, type) > known ? 'refused' : 'unknown';
}
