import { jobQueue } from 'App/base/jobQueue';
import { t } from 'App/base/translations/Translator';
import { buildForm, releaseFile, resizePhoto } from 'App/platform/files';
import type { DeviceFile, PickedPhoto } from 'App/platform/files/types';
import type { HttpResponse } from 'App/platform/http/types';
import { onNetworkBack } from 'App/platform/network';
import { api } from 'App/services/api';
import {
  discardPhoto,
  keepPhoto,
  type Photo,
  photograph,
  photosOf,
  sendPhoto,
  usePhotos,
} from 'App/services/photos';
import { preparePhoto } from 'App/services/preparePhoto';
import type { ErrorBody, Media } from 'App/services/records';
import { presentPerson } from 'App/services/session';
import { useEffect } from 'react';

export interface TakenPhoto extends Photo {
  /** Such as "covers/1700000000000-00". In order of their names photos are in the order in which they were taken. */
  name: string;
}

/** The photos of one thing, such as an inspection, by kinds. They are kept on the device until they have arrived. */
export interface PhotoSet {
  ofKind: (kind: string) => TakenPhoto[];
  /** Photos that have not arrived. */
  unsent: number;
  /** False where the device had no room for all photos. */
  areStored: boolean;
  /** Opens the camera; hand its photo to `take`. If Android closes the app meanwhile, the photo is kept when the app starts again. */
  photograph: (kind: string) => Promise<PickedPhoto | null>;
  /** Rejects if one of them can't be read; the others are kept all the same. */
  take: (kind: string, picked: readonly PickedPhoto[]) => Promise<void>;
  remove: (photo: TakenPhoto) => void;
  /** Sends all that wait, and answers with those that have not arrived once none is on its way any more. */
  send: () => Promise<TakenPhoto[]>;
}

/**
 * The photos whose names begin with `start`. While the screen is open they are sent: each new photo takes along those that
 * did not get through before, as does a line that is back. Null for the moment until the photos on the device are known.
 */
export function usePhotoSet(start: string): PhotoSet | null {
  const photos = usePhotos(start);
  const unsent = listOf(photos ?? {}).filter(({ file }) => file);
  const send = () => sendPhotos(start);
  useEffect(() => {
    if (unsent.length > 0) void send();
  }, [unsent.map(({ name }) => name).join()]);
  useEffect(() => onNetworkBack(() => void send()), [start]);
  if (!photos) return null;
  return {
    ofKind: (kind) => ofKind(photos, kind),
    unsent: unsent.length,
    areStored: !listOf(photos).some(({ isUnstored }) => isUnstored),
    photograph: (kind) => photograph(nameFor(`${start}${kind}/`)),
    take: (kind, picked) => takePhotos(`${start}${kind}/`, picked),
    remove: ({ name }) => discardPhoto(start + name),
    send,
  };
}

type Photos = ReturnType<typeof photosOf>;

const listOf = (photos: Photos): TakenPhoto[] =>
  Object.entries(photos)
    .flatMap(([name, photo]) => (photo ? [{ ...photo, name }] : []))
    .sort((a, b) => (a.name < b.name ? -1 : 1));

export const ofKind = (photos: Photos, kind: string): TakenPhoto[] =>
  listOf(photos).filter(({ name }) => name.startsWith(`${kind}/`));

/** `position` among the photos that were picked at the same time. */
const nameFor = (start: string, time = Date.now(), position = 0) =>
  `${start}${time}-${String(position).padStart(2, '0')}`;

const THUMBNAIL = { width: 240, height: 240, quality: 70 };

async function takePhotos(start: string, picked: readonly PickedPhoto[]): Promise<void> {
  const taken = Date.now();
  const isOwnerPresent = presentPerson();
  let fault: unknown;
  for (const [position, photo] of picked.entries()) {
    try {
      const file = await preparePhoto(photo);
      // Somebody else has signed in meanwhile.
      if (!isOwnerPresent()) return releaseFile(file.uri);
      const small = await resizePhoto(file.uri, THUMBNAIL).catch(() => undefined);
      keepPhoto(nameFor(start, taken, position), file, small?.uri);
    } catch (error) {
      fault = error;
    }
  }
  if (fault) throw fault;
}

const underWay = (start: string) => listOf(photosOf(start)).flatMap(({ sending }) => sending?.delivery ?? []);

async function sendPhotos(start: string): Promise<TakenPhoto[]> {
  // What the service has refused would be refused again.
  const waiting = listOf(photosOf(start)).filter(({ file, refusal }) => file && refusal === undefined);
  for (const { name } of waiting) void sendPhoto(start + name, upload);
  // Also waits for photos that are taken meanwhile.
  for (let sent = underWay(start); sent.length > 0; sent = underWay(start)) await Promise.all(sent);
  return listOf(photosOf(start)).filter(({ file }) => file);
}

const uploads = jobQueue();
/** Counts uploads that got no answer. */
let lostUploads = 0;

const NOT_SENT = { ok: false, status: null, data: null, problem: 'UNKNOWN_ERROR' } as const;

/** The status by which a server in front of the service refuses a photo. It comes without a text for the member. */
const TOO_LARGE = 413;

type Answer = HttpResponse<Media | null, ErrorBody>;

/** One after the other: on a slow line the first photos have arrived before it breaks. */
function upload(file: DeviceFile): Promise<Answer> {
  const lostBefore = lostUploads;
  return uploads(async (): Promise<Answer> => {
    // Where nothing gets through, nobody should wait for each of the others to fail.
    if (lostUploads !== lostBefore) return NOT_SENT;
    const answer = await api.uploadMedia(await buildForm([['files[]', file]]));
    if (answer.status === null) lostUploads += 1;
    if (answer.status === TOO_LARGE) {
      return { ok: false, status: 422, data: { message: t('photo_too_large') }, problem: 'CLIENT_ERROR' };
    }
    if (!answer.ok) return answer;
    const [media] = answer.data;
    return media ? { ...answer, data: media } : NOT_SENT;
  }).catch(() => NOT_SENT);
}
