import type {
  BookingInspection,
  BookingStatus,
  CarPart,
  InspectionMediaKind,
  InspectionSubmission,
  Media,
} from 'App/services/records';
import type { Booking } from './booking';
import { refuse } from './server/refusal';
import type { Call } from './server/route';
import type { World } from './server/world';

type Type = BookingInspection['type'];

/** While its host has to agree; a host's no leads back to "active". */
const WAITING: Record<Type, BookingStatus> = { start: 'waiting_for_inspection', end: 'return_car' };

const FIRST_ID = 7001;

const KINDS: InspectionMediaKind[] = [
  ...(['covers', 'return', 'front', 'left', 'right', 'back', 'highlights', 'odometer'] as const),
];

export const nextId = ({ bookings }: World) =>
  FIRST_ID + bookings.reduce((sum, { bookingInspection }) => sum + bookingInspection.length, 0);

export const newestOf = ({ bookingInspection }: Booking, type: unknown) =>
  bookingInspection.findLast((inspection) => inspection.type === type);

/** Both have agreed, or the guest did not wait: the trip begins, or is over. */
export function accept({ clock }: World, booking: Booking, inspection: BookingInspection): void {
  const now = clock.now().toISOString();
  inspection.status = 'accepted';
  booking.reason = undefined;
  if (inspection.type === 'start') Object.assign(booking, { status: 'active', bookingStartAt: now });
  else Object.assign(booking, { status: 'completed', bookingEndAt: now });
}

export function reject(booking: Booking, inspection: BookingInspection, reason: string): void {
  inspection.status = 'rejected';
  Object.assign(booking, { status: 'active', reason });
}

const isDue = ({ status, bookingStartAt }: Booking, type: Type) =>
  status === WAITING[type] || (status === 'active' && Boolean(bookingStartAt) === (type === 'end'));

/** Photos are kept without this server's name, as all its own addresses are. */
function photosOf({ body, origin }: Call, id: number): BookingInspection['inspectionMedia'] {
  const media = (body.media ?? {}) as InspectionSubmission['media'];
  const photos = KINDS.flatMap((type) =>
    (media[type] ?? []).map((photo: Media) => ({ type, media: photo, url: photo.url.replace(origin, '') })),
  );
  return photos.map(({ type, media: { id: file }, url }, index) => ({
    ...{ id: `${id}-${index + 1}`, type },
    media: { id: file, url },
  }));
}

function read(call: Call, id: number, booking: Booking, type: Type): BookingInspection {
  const { mileage, condition, damages } = call.body;
  const kilometres = Number(String(mileage ?? '').trim() || Number.NaN);
  const inspectionMedia = photosOf(call, id);
  const missing = [
    ...(Number.isNaN(kilometres) ? ['mileage'] : []),
    ...(inspectionMedia.length ? [] : ['media']),
  ];
  if (missing.length) throw refuse(422, 'Something is missing', { errors: missing });
  return {
    ...{ id, bookingId: booking.id, type, status: 'pending', inspectionMedia, mileage: kilometres },
    damages: Array.isArray(damages) ? (damages as CarPart[]) : [],
    condition: typeof condition === 'string' ? condition : '',
  };
}

/**
 * A guest whose answer got lost sends the same photos again: they take the place of those that still wait, and change
 * nothing that was agreed on.
 */
export function handIn(call: Call, booking: Booking, type: Type): BookingInspection {
  const newest = newestOf(booking, type);
  if (newest?.status === 'accepted') return newest;
  if (!isDue(booking, type)) throw refuse(409, 'This inspection is not due', { errors: ['not_due'] });
  const waits = newest?.status === 'pending' ? newest : undefined;
  const inspection = read(call, waits ? Number(waits.id) : nextId(call.world), booking, type);
  const others = booking.bookingInspection.filter((one) => one !== waits);
  booking.bookingInspection = [...others, inspection];
  booking.status = WAITING[type];
  booking.reason = undefined;
  return inspection;
}
