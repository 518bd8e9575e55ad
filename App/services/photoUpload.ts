import { buildForm, releaseFile } from 'App/platform/files';
import type { DeviceFile, PickedPhoto } from 'App/platform/files/types';
import type { Api } from 'App/services/api';
import { isLarge, preparePhoto } from 'App/services/preparePhoto';
import { type ApiProblem, getProblemKind } from 'App/services/problem';
import { isSameId, type Media } from 'App/services/records';

/** A file in the storage service; `url` is the address of the local file. */
export interface StoredFile {
  id?: undefined;
  bucket: string;
  path: string;
  type: string;
  url: string;
}

/** A file that has arrived: the core service's record of it, also as a listing's photos hold it, or one in storage. */
export type MediaItem = Media | StoredFile | { id?: Media['id']; url?: undefined; media: Media };

const fileOf = (item: MediaItem) => ('media' in item ? item.media : item);

export const addressOf = (item: MediaItem): string => fileOf(item).url;
export const isPdf = (address: string) => address.includes('.pdf');
export const isDocument = (item: MediaItem) => isPdf(addressOf(item));

/** A file without an id has its address in the place of one: see `Media`. */
const hasFileId = (item: MediaItem) => fileOf(item).id !== addressOf(item);

/**
 * Whether both are the same photo of a listing: their files have the same id, or the same address. Some services send files without
 * an id, and with another address in each answer. Only there the number that the photo has in the listing decides. Elsewhere it may
 * mislead: services may give that number to another photo with the next save.
 */
export function isSamePhoto(one: MediaItem, other: MediaItem): boolean {
  const isSameFile = isSameId(fileOf(one).id, fileOf(other).id) || addressOf(one) === addressOf(other);
  return isSameFile || (!hasFileId(one) && !hasFileId(other) && isSameId(one.id, other.id));
}

/** For `filter`: keeps each photo that is missing in `photos`. */
export const notIn = (photos: readonly MediaItem[]) => (photo: MediaItem) =>
  !photos.some((one) => isSamePhoto(one, photo));

type Uploads = Pick<Api, 'uploadMedia' | 'getUploadMediaURL' | 'uploadMediaCommon'>;

export interface UploadResult {
  /** The files that have arrived. */
  items: MediaItem[];
  /** How many have not. */
  failed: number;
  /** Sends those again that have not arrived. */
  again?: () => Promise<UploadResult>;
}

const AT_ONCE = 3;

/**
 * Sends each file in a request of its own, a few at a time. So a slow line gets one after the other through, and when some
 * fail, only those are sent again.
 */
async function sendEach<T>(
  rows: readonly T[],
  send: (row: T) => Promise<{ items: MediaItem[] } | ApiProblem>,
): Promise<UploadResult> {
  const arrived = rows.map((): MediaItem[] | null => null);
  const waiting = [...rows.entries()];
  const sendNext = async () => {
    for (let next = waiting.shift(); next; next = waiting.shift()) {
      const [index, row] = next;
      const sent = await send(row).catch((error): ApiProblem => {
        console.warn('Upload failed', error);
        return { kind: 'unknown' };
      });
      if ('items' in sent) arrived[index] = sent.items;
      // Without a line, the others would fail as well, each after a long wait.
      else if (sent.temporary) waiting.length = 0;
    }
  };
  await Promise.all(Array.from({ length: AT_ONCE }, sendNext));
  const left = rows.filter((_, index) => arrived[index] === null);
  return {
    items: arrived.flatMap((items) => items ?? []),
    failed: left.length,
    again: () => sendEach(left, send),
  };
}

/** Puts the photos that will be made smaller, which takes longest, behind the others. */
export const largeLast = (photos: readonly PickedPhoto[]): PickedPhoto[] => [
  ...photos.filter((photo) => !isLarge(photo)),
  ...photos.filter(isLarge),
];

/**
 * Makes photos ready to be sent, one after the other: phones have no room for many large pictures at once. To be called once
 * for all attempts, as the originals are deleted. What is no picture is left out, and told by `onUnreadable`.
 */
export async function prepareAll(
  photos: readonly PickedPhoto[],
  onUnreadable: (error: unknown) => void,
): Promise<DeviceFile[]> {
  const files: DeviceFile[] = [];
  for (const photo of photos) {
    const file = await preparePhoto(photo).catch(onUnreadable);
    if (file) files.push(file);
  }
  return files;
}

/** Sends files to the core service. */
export function uploadFiles(api: Uploads, files: readonly DeviceFile[]): Promise<UploadResult> {
  return sendEach(files, async (file) => {
    const answer = await api.uploadMedia(await buildForm([['files[]', file]]));
    if (!answer.ok) return getProblemKind(answer) ?? { kind: 'unknown' };
    releaseFile(file.uri);
    return { items: answer.data };
  });
}

const FORM_FIELDS = [
  'Content-Disposition',
  'Content-Type',
  'key',
  'AWSAccessKeyId',
  'x-amz-security-token',
  'policy',
  'signature',
] as const;

async function findPlace(api: Uploads, file: DeviceFile, folder?: string) {
  const place = await api.getUploadMediaURL(file.name, file.type, folder);
  if (place.kind !== 'ok') throw new Error(`No upload address: ${place.kind}`);
  return { file, ...place.data };
}

type Place = Awaited<ReturnType<typeof findPlace>>;

async function sendToPlace(api: Uploads, { file, url, fields, bucket, key }: Place) {
  const form = await buildForm([
    ...FORM_FIELDS.map((name) => [name, fields[name] ?? ''] as const),
    ['file', file],
  ]);
  const sent = await api.uploadMediaCommon(url, form);
  return sent.kind === 'ok' ? { items: [{ bucket, path: key, type: file.type, url: file.uri }] } : sent;
}

/** Sends files to the storage service, after it has named a place for each of them. */
export async function uploadToStorage(
  api: Uploads,
  files: readonly DeviceFile[],
  folder?: string,
): Promise<UploadResult> {
  const places = await Promise.all(files.map((file) => findPlace(api, file, folder)));
  return sendEach(places, (place) => sendToPlace(api, place));
}
