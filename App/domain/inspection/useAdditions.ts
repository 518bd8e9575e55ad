import type { Booking } from 'App/services/records';
import { unsentAreRead, unsentOf, useUnsent } from 'App/services/unsentPhotos';
import { useEffect } from 'react';
import { awaitsHost } from './awaitsHost';
import { hasNews } from './lateReport';
import { type InspectionNotes, keepHandedIn, useNotes } from './notes';
import { placeOf } from './photos';
import { type InspectionType, isAllSent } from './submission';

type Trip = Pick<Booking, 'id' | 'status' | 'bookingStartAt' | 'bookingEndAt'>;

/** The booking tells that the inspection has arrived, whether or not its answer did. */
const hasArrived = (trip: Trip, type: InspectionType) =>
  type === 'start'
    ? trip.status === 'waiting_for_inspection' || Boolean(trip.bookingStartAt)
    : trip.status === 'return_car' || Boolean(trip.bookingEndAt);

const hasAny = (photos: object) => Object.keys(photos).length > 0;

/** Notes that hold more than was sent. */
export function useAddedNotes(trip: Trip, type: InspectionType): InspectionNotes | null {
  const name = `${trip.id}/${type}`;
  const notes = useNotes(name);
  const unsent = useUnsent(placeOf(name));
  const isAgreed = Boolean(type === 'start' ? trip.bookingStartAt : trip.bookingEndAt);
  // What was taken back is no news for a host who has agreed.
  const isKnown = (held: InspectionNotes) => isAllSent(type, held) || (isAgreed && !hasNews(type, held));
  const isOpen = Boolean(notes?.sent) && !notes?.isHandedIn;
  const isAdded = isOpen && notes !== null && (hasAny(unsent) || !isKnown(notes));
  const isSettled = isOpen && !isAdded && hasArrived(trip, type);
  const settle = async () => {
    // After a start of the app photos that wait come to light a moment later than the notes.
    await unsentAreRead();
    if (!hasAny(unsentOf(placeOf(name)))) await keepHandedIn(name, isKnown);
  };
  useEffect(() => {
    if (isSettled) void settle();
  }, [isSettled, name]);
  return isAdded ? notes : null;
}

/** What the guest is told of them: translation keys. */
export const ADDITIONS = {
  /** They can be handed in again. */
  open: 'inspection_kept',
  /** The host has agreed without them: only a report tells. */
  late: 'inspection_added_late',
  /** As late, but nothing of it has arrived yet. */
  unsent: 'late_photos_not_sent',
} as const;
export type Additions = keyof typeof ADDITIONS;

/** Whether the guest has added to an inspection since it was sent. Its host would not see that. */
export function useAdditions(trip: Trip): Additions | undefined {
  const atStart = useAddedNotes(trip, 'start');
  const atEnd = useAddedNotes(trip, 'end');
  if (awaitsHost(trip)) return (trip.status === 'return_car' ? atEnd : atStart) ? 'open' : undefined;
  const news = [
    trip.bookingStartAt && atStart && hasNews('start', atStart),
    trip.bookingEndAt && atEnd && hasNews('end', atEnd),
  ];
  if (news.includes(true)) return 'late';
  return news.includes(false) ? 'unsent' : undefined;
}
