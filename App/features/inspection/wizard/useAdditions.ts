import type { Booking } from 'App/services/records';
import { useUnsent } from 'App/services/unsentPhotos';
import { useEffect } from 'react';
import { awaitsHost } from '../awaitsHost';
import { keepHandedIn, useNotes } from './notes';
import { placeOf } from './photos';
import { isAllSent } from './submission';

type Trip = Pick<Booking, 'id' | 'status' | 'bookingStartAt'>;

/** Whether the guest has added to an inspection since it was sent, and its host would not see that. */
export function useAdditions(trip: Trip): boolean {
  const { id, status, bookingStartAt } = trip;
  const type = status === 'return_car' ? 'end' : 'start';
  const name = `${id}/${type}`;
  const notes = useNotes(name);
  const unsent = useUnsent(placeOf(name));
  const isOpen = Boolean(notes?.sent && !notes.isHandedIn);
  const hasAdditions =
    isOpen && notes !== null && (Object.keys(unsent).length > 0 || !isAllSent(type, notes));

  // Its answer was lost, and the booking tells that it has arrived.
  const hasArrived = awaitsHost(trip) || Boolean(bookingStartAt);
  const isSettled = isOpen && !hasAdditions && hasArrived;
  useEffect(() => {
    if (isSettled) void keepHandedIn(name, (known) => isAllSent(type, known));
  }, [isSettled, name, type]);
  return hasAdditions;
}
