import { list, readAs } from 'App/base/shape';
import {
  type BookingInspection,
  type BookingStatus,
  CarPart,
  type InspectionMediaKind,
} from 'App/services/records';
import { refuse, shortText, text } from 'backend/base/refusal';
import type { Call } from 'backend/base/route';
import type { World } from 'backend/base/world';
import type { Member } from 'backend/person/members';
import { type Booking, bookings } from 'backend/rentals/bookings';
import { ownPicture } from 'backend/uploads/files';

type Type = BookingInspection['type'];

/** A booking's status while its host looks at an inspection. If the host says no, it is "active" again. */
const WAITING: Record<Type, BookingStatus> = { start: 'waiting_for_inspection', end: 'return_car' };

const FIRST_ID = 7001;

const KINDS: InspectionMediaKind[] = [
  ...(['covers', 'return', 'front', 'left', 'right', 'back', 'highlights', 'odometer'] as const),
];

export const nextId = (world: World) =>
  FIRST_ID + bookings(world).reduce((sum, { bookingInspection }) => sum + bookingInspection.length, 0);

export const newestOf = ({ bookingInspection }: Booking, type: unknown) =>
  bookingInspection.findLast((inspection) => inspection.type === type);

/** Begins the trip, or ends it: the host has agreed, or the guest went on without an answer. */
export function acceptInspection({ clock }: World, booking: Booking, inspection: BookingInspection): void {
  const now = clock.now().toISOString();
  inspection.status = 'accepted';
  booking.reason = undefined;
  if (inspection.type === 'start') Object.assign(booking, { status: 'active', bookingStartAt: now });
  else Object.assign(booking, { status: 'completed', bookingEndAt: now });
}

export function rejectInspection(booking: Booking, inspection: BookingInspection, reason: string): void {
  inspection.status = 'rejected';
  Object.assign(booking, { status: 'active', reason });
}

/** The statuses in which no inspection waits for the host, and the guest can hand in the next one. */
const DUE: BookingStatus[] = ['active', 'start_driving'];

const isDue = ({ status, bookingStartAt }: Booking, type: Type) =>
  status === WAITING[type] || (DUE.includes(status) && Boolean(bookingStartAt) === (type === 'end'));

type GuestCall = Call & { me: Member };

const missing = (field: string) => refuse(422, 'Something is missing', { errors: [field] });

/** The most photos, and the most damages, of one inspection. */
const MOST = 200;

function limited<T>(list: T[], field: string): T[] {
  if (list.length <= MOST) return list;
  throw refuse(422, 'This is too much for one inspection', { errors: [field] });
}

function photosOf(call: GuestCall, id: number): BookingInspection['inspectionMedia'] {
  const given = Object(call.body.media) as Record<string, unknown>;
  const photos = KINDS.flatMap((type) => [given[type] ?? []].flat().map((photo) => ({ type, photo })));
  if (photos.length === 0) throw missing('media');
  return limited(photos, 'media').map(({ type, photo }, index) => ({
    id: `${id}-${index + 1}`,
    type,
    media: ownPicture(call, photo),
  }));
}

const MAX_MILEAGE = 999_999;

function mileageOf({ body }: Call): number {
  const typed = typeof body.mileage === 'number' ? String(body.mileage) : text(body, 'mileage').trim();
  if (/^\d+$/.test(typed) && Number(typed) <= MAX_MILEAGE) return Number(typed);
  throw refuse(422, 'The mileage must be between 0 and 999,999 km', { errors: ['mileage'] });
}

const SIDES: CarPart['side'][] = ['front', 'left', 'right', 'back'];

/** Refuses damages on a side of which there is no photo: the host sees damages only beside such photos. */
function damagesOf({ body }: Call, photos: BookingInspection['inspectionMedia']): CarPart[] {
  const parts = readAs(list(CarPart), body.damages);
  if (!parts.ok) throw missing('damages');
  return limited(parts.data, 'damages').map((part) => {
    const [slug, label] = [shortText(part, 'slug'), shortText(part, 'label')];
    const side = SIDES.find((one) => one === part.side && photos.some(({ type }) => type === one));
    if (!side) throw missing('media');
    return { slug, label, side };
  });
}

function read(call: GuestCall, id: number, booking: Booking, type: Type): BookingInspection {
  const mileage = mileageOf(call);
  const inspectionMedia = photosOf(call, id);
  return {
    id,
    bookingId: booking.id,
    type,
    status: 'pending',
    mileage,
    inspectionMedia,
    damages: damagesOf(call, inspectionMedia),
    condition: shortText(call.body, 'condition'),
  };
}

/**
 * A guest who never got the answer sends the same inspection again. The second one replaces the first while that waits
 * for the host; once the host has agreed, the second one is ignored.
 */
export function handIn(call: GuestCall, booking: Booking, type: Type): BookingInspection {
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
