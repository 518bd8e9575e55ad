import type { Booking } from 'App/services/records';
import { useUnsent } from 'App/services/unsentPhotos';
import { useNotes } from './notes';
import { placeOf } from './photos';
import { textOf } from './submission';

/** Whether the guest has added to an inspection since it was sent, and its host would not see that. */
export function useAdditions({ id, status }: Pick<Booking, 'id' | 'status'>): boolean {
  const type = status === 'return_car' ? 'end' : 'start';
  const name = `${id}/${type}`;
  const notes = useNotes(name);
  const unsent = useUnsent(placeOf(name));
  if (!notes?.sent || notes.isHandedIn) return false;
  return Object.keys(unsent).length > 0 || textOf(type, notes) !== notes.sent;
}
