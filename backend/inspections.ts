/*
 * Takes the inspection a guest hands in before or after a trip, and moves the booking's status
 * along with it. handIn looks up the newest inspection of that type, checks that one is due, reads
 * the request and stores the result as pending. Later accept or reject settles it and sets the
 * status from which isDue works out what may come next. All of this changes the booking and
 * inspection objects in place.
 */
import { list, readAs } from 'App/base/shape';
import {
  type BookingInspection,
  type BookingStatus,
  CarPart,
  type InspectionMediaKind,
} from 'App/services/records';
import type { Booking } from './booking';
import type { Member } from './member';
import { ownPicture } from './server/files';
import { refuse } from './server/refusal';
import { type Call, shortText, text } from './server/route';
import type { World } from './server/world';

type Type = BookingInspection['type'];

/** While its host has to agree; a host's no leads back to "active". */
const WAITING: Record<Type, BookingStatus> = { start: 'waiting_for_inspection', end: 'return_car' };

const FIRST_ID = 7001;

/**
 * The order here is the order of the photos in an inspection, and so decides their ids. Kinds that
 * are not in this list are ignored.
 */
const KINDS: InspectionMediaKind[] = [
  ...(['covers', 'return', 'front', 'left', 'right', 'back', 'highlights', 'odometer'] as const),
];

/**
 * Counts the inspections of all bookings: with three stored, the next id is 7004. Ids stay unique
 * only while no inspection is removed, which is why handIn gives a replacement the id of the one
 * it replaces.
 */
export const nextId = ({ bookings }: World) =>
  FIRST_ID + bookings.reduce((sum, { bookingInspection }) => sum + bookingInspection.length, 0);

/**
 * Relies on the list being in the order of handing in; handIn keeps it so by appending.
 */
export const newestOf = ({ bookingInspection }: Booking, type: unknown) =>
  bookingInspection.findLast((inspection) => inspection.type === type);

/** Both have agreed, or the guest did not wait: the trip begins, or is over. */
export function accept({ clock }: World, booking: Booking, inspection: BookingInspection): void {
  const now = clock.now().toISOString();
  inspection.status = 'accepted';
  booking.reason = undefined;
  // bookingStartAt is also what tells isDue that the next inspection is the one at the end.
  if (inspection.type === 'start') Object.assign(booking, { status: 'active', bookingStartAt: now });
  else Object.assign(booking, { status: 'completed', bookingEndAt: now });
}

/**
 * Leaves bookingStartAt alone, so the same type is due again: after a rejected start it is still
 * unset, after a rejected end it is still set.
 */
export function reject(booking: Booking, inspection: BookingInspection, reason: string): void {
  inspection.status = 'rejected';
  Object.assign(booking, { status: 'active', reason });
}

/**
 * The first half allows a replacement while the host is still to answer. In the second, an active
 * booking with a start time gives true === true for "end", but true === false for "start".
 */
const isDue = ({ status, bookingStartAt }: Booking, type: Type) =>
  status === WAITING[type] || (status === 'active' && Boolean(bookingStartAt) === (type === 'end'));

type GuestCall = Call & { me: Member };

const missing = (field: string) => refuse(422, 'Something is missing', { errors: [field] });

/** Far more than anybody takes of a car. */
const MOST = 200;

function limited<T>(list: T[], field: string): T[] {
  if (list.length <= MOST) return list;
  throw refuse(422, 'This is too much for one inspection', { errors: [field] });
}

function photosOf(call: GuestCall, id: number): BookingInspection['inspectionMedia'] {
  // Object() turns a missing or null media into an empty object, so that it ends in the refusal
  // below and not in a TypeError.
  const given = Object(call.body.media) as Record<string, unknown>;
  // A kind may hold one photo or a list of them; flat() makes both a list, and a missing kind adds
  // nothing.
  const photos = KINDS.flatMap((type) => [given[type] ?? []].flat().map((photo) => ({ type, photo })));
  if (photos.length === 0) throw missing('media');
  return limited(photos, 'media').map(({ type, photo }, index) => ({
    ...{ id: `${id}-${index + 1}`, type, media: ownPicture(call, photo) },
  }));
}

const MAX_MILEAGE = 999_999;

function mileageOf({ body }: Call): number {
  // Numbers become text so that one pattern judges both forms: -3, 1.5 and NaN all fail it, as
  // does an empty text, while "007" is read as 7.
  const typed = typeof body.mileage === 'number' ? String(body.mileage) : text(body, 'mileage').trim();
  if (/^\d+$/.test(typed) && Number(typed) <= MAX_MILEAGE) return Number(typed);
  throw refuse(422, 'The mileage must be between 0 and 999,999 km', { errors: ['mileage'] });
}

const SIDES: CarPart['side'][] = ['front', 'left', 'right', 'back'];

/** Each is proven by a photo of its side: the host is shown no other sides. */
function damagesOf({ body }: Call, photos: BookingInspection['inspectionMedia']): CarPart[] {
  const parts = readAs(list(CarPart), body.damages);
  if (!parts.ok) throw missing('damages');
  return limited(parts.data, 'damages').map((part) => {
    const [slug, label] = [shortText(part, 'slug'), shortText(part, 'label')];
    // A photo of another kind, such as "highlights", proves no side.
    const side = SIDES.find((one) => one === part.side && photos.some(({ type }) => type === one));
    if (!side) throw missing('media');
    return { slug, label, side };
  });
}

function read(call: GuestCall, id: number, booking: Booking, type: Type): BookingInspection {
  // The photos have to be read before the damages, which are checked against them.
  const mileage = mileageOf(call);
  const inspectionMedia = photosOf(call, id);
  return {
    ...{ id, bookingId: booking.id, type, status: 'pending', mileage, inspectionMedia },
    damages: damagesOf(call, inspectionMedia),
    condition: shortText(call.body, 'condition'),
  };
}

/**
 * A guest whose answer got lost sends the same photos again: they take the place of those that still wait, and change
 * nothing that was agreed on.
 */
export function handIn(call: GuestCall, booking: Booking, type: Type): BookingInspection {
  const newest = newestOf(booking, type);
  // Returns before the request is read, so a late repeat can't alter the mileage or photos that
  // were agreed on.
  if (newest?.status === 'accepted') return newest;
  if (!isDue(booking, type)) throw refuse(409, 'This inspection is not due', { errors: ['not_due'] });
  // A rejected inspection is not replaced: it stays in the list, and the new one gets an id of its
  // own.
  const waits = newest?.status === 'pending' ? newest : undefined;
  // This can throw, so it comes before any change to the booking: a refused request leaves the
  // waiting inspection as it was.
  const inspection = read(call, waits ? Number(waits.id) : nextId(call.world), booking, type);
  const others = booking.bookingInspection.filter((one) => one !== waits);
  booking.bookingInspection = [...others, inspection];
  booking.status = WAITING[type];
  booking.reason = undefined;
  return inspection;
}
