import type { InspectionMediaKind, Media } from 'App/services/records';
import type { UnsentPhoto } from 'App/services/unsentPhotos';
import type { InspectionNotes } from './notes';

/** One photo that was taken, wherever it is by now. */
export interface Shot {
  /** Such as "covers/1700000000000-00": names in order are photos in the order in which they were taken. */
  name: string;
  uri: string;
  /** Address of a small copy on the device. */
  small?: string;
  state: 'arrived' | 'sending' | 'waiting';
  /** The service's words for not taking it. */
  refusal?: string;
}

type Unsent = Readonly<Record<string, UnsentPhoto | undefined>>;

export const shotName = (kind: InspectionMediaKind, taken: number, position: number) =>
  `${kind}/${taken}-${String(position).padStart(2, '0')}`;

const isOf = (kind: InspectionMediaKind, name: string) => name.startsWith(`${kind}/`);

export function shotsOf({ photos }: InspectionNotes, unsent: Unsent, kind: InspectionMediaKind): Shot[] {
  const names = new Set([...Object.keys(photos), ...Object.keys(unsent)]);
  return [...names]
    .filter((name) => isOf(kind, name))
    .sort()
    .flatMap((name): Shot[] => {
      const arrived = photos[name];
      if (arrived) return [{ name, uri: arrived.url, state: 'arrived' }];
      const photo = unsent[name];
      return photo ? [{ name, uri: photo.uri, state: photo.isSending ? 'sending' : 'waiting' }] : [];
    });
}

export const arrivedOf = ({ photos }: InspectionNotes, kind: InspectionMediaKind): Media[] =>
  Object.keys(photos)
    .filter((name) => isOf(kind, name))
    .sort()
    .flatMap((name) => photos[name] ?? []);
