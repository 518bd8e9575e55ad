import { t } from 'App/base/translations/Translator';
import { type InspectionType, standingInspection } from 'App/domain/inspection/inspections';
import {
  type InspectionNotes,
  inspectionName,
  markHandedIn,
  notesOf,
  photosStart,
} from 'App/domain/inspection/openInspections';
import { ofKind } from 'App/domain/photo/usePhotoSet';
import { showAlert } from 'App/platform/alert';
import { type Look, OUTCOME_UNKNOWN, sendOrLook } from 'App/requests/sendOrLook';
import { api } from 'App/services/api';
import { photosOf } from 'App/services/photos';
import type {
  Booking,
  ChangedBooking,
  InspectionMediaKind,
  InspectionSubmission,
  Position,
} from 'App/services/records';
import type { Outcome } from 'App/services/refusal';

/**
 * "dispatch": the host looks at the inspection before the guest goes on. "direct": the host is not at the car, as a driver has
 * come with it or it was delivered.
 */
export const roadOf = ({ meta, deliveryAddress }: Pick<Booking, 'meta' | 'deliveryAddress'>) =>
  meta?.bookingAddon?.slug === 'with-driver' || deliveryAddress ? 'direct' : 'dispatch';

/** Which operation takes the inspection. */
export const OPERATIONS = {
  start: { direct: 'inspection', dispatch: 'inspectionWithAddon' },
  end: { direct: 'inspection', dispatch: 'returnCarInspectionWithAddon' },
} as const;

const KINDS: Record<InspectionType, readonly InspectionMediaKind[]> = {
  start: ['covers', 'back', 'front', 'left', 'right', 'odometer'],
  end: ['return', 'odometer', 'highlights'],
};

export function submissionOf(
  type: InspectionType,
  bookingId: Booking['id'],
  { mileage, condition, damages }: InspectionNotes,
  photos: ReturnType<typeof photosOf>,
  { lat, lng }: Position,
): InspectionSubmission {
  const recordsOf = (kind: string) => ofKind(photos, kind).flatMap(({ media }) => media ?? []);
  return {
    mileage,
    condition,
    ...(type === 'start' && { damages }),
    bookingId,
    media: Object.fromEntries(KINDS[type].map((kind) => [kind, recordsOf(kind)])),
    location: { type: 'Point', coordinates: [lng, lat] },
  };
}

/**
 * Hands in what the device holds of an inspection, and answers with the booking as it is then. If no answer comes, the
 * booking tells whether the inspection has arrived. `isRepeated`: the last try failed, but may have arrived all the same, so
 * the booking is read before anything is sent again.
 */
export async function handIn(
  item: Booking,
  type: InspectionType,
  position: Position,
  isRepeated: boolean,
): Promise<Outcome<ChangedBooking>> {
  const name = inspectionName(item.id, type);
  const submission = submissionOf(type, item.id, notesOf(name), photosOf(photosStart(name)), position);

  const look: Look<ChangedBooking> = async (answer) => {
    const { ok, data } = await api.getBooking(item.id);
    if (!ok) return OUTCOME_UNKNOWN;
    if (!standingInspection(data.bookingInspection, type)) return null;
    // An alert stays until the guest closes it. A message would go at once, with the page that changes now.
    if (!answer) showAlert('', t('inspection_arrived_before'));
    return { kind: 'done', data };
  };
  const outcome = await sendOrLook(() => api[OPERATIONS[type][roadOf(item)]](submission), look, isRepeated);
  if (outcome.kind === 'done') await markHandedIn(name);
  return outcome;
}
