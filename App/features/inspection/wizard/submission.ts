import type {
  Booking,
  BookingInspection,
  ChangedBooking,
  InspectionMediaKind,
  InspectionSubmission,
  Position,
} from 'App/services/records';
import { standingInspection } from '../standingInspection';
import type { InspectionNotes } from './notes';
import { arrivedOf } from './shots';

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

export function submissionOf(
  type: InspectionType,
  bookingId: Booking['id'],
  notes: InspectionNotes,
  { lat, lng }: Position,
): InspectionSubmission {
  const { mileage, condition, damages } = notes;
  return {
    mileage,
    condition,
    ...(type === 'start' && { damages }),
    bookingId,
    media: Object.fromEntries(KINDS[type].map((kind) => [kind, arrivedOf(notes, kind)])),
    location: { type: 'Point', coordinates: [lng, lat] },
  };
}

/** The inspection that waits for the host's answer. */
export const pendingOf = ({ bookingInspection = [] }: ChangedBooking) =>
  bookingInspection.find(({ status }) => status === 'pending');

/** "refused" by the host, after the guest has seen the booking as `known`. */
export type Fate = 'unknown' | 'waiting' | 'agreed' | 'refused';

/** What has become of an inspection whose answer was lost. */
export function fateOf(now: ChangedBooking, known: ChangedBooking, type: InspectionType): Fate {
  if (type === 'start' ? now.bookingStartAt : now.bookingEndAt) return 'agreed';
  const ofType = ({ bookingInspection = [] }: ChangedBooking) =>
    bookingInspection.filter((inspection) => inspection.type === type);
  const standing = standingInspection(ofType(now), type);
  if (standing) return standing.status === 'accepted' ? 'agreed' : 'waiting';
  return ofType(now).length > ofType(known).length ? 'refused' : 'unknown';
}
