import { buildForm } from 'App/platform/files';
import type { DeviceFile, PickedPhoto } from 'App/platform/files/types';
import type { Api } from 'App/services/api';
import { isLarge, preparePhoto } from 'App/services/preparePhoto';
import type { Media } from 'App/services/records';

/** A file in the storage service; `url` is the address of the local file. */
export interface StoredFile {
  id?: undefined;
  bucket: string;
  path: string;
  type: string;
  url: string;
}

/** A stored record, or one nested as in a listing's photos. */
export type MediaItem = Media | StoredFile | { id?: string; url?: undefined; media: Media };

export const addressOf = (item: MediaItem): string => item.url ?? ('media' in item ? item.media.url : '');
export const isDocument = (item: MediaItem) => addressOf(item).includes('.pdf');

type Uploads = Pick<Api, 'uploadMedia' | 'getUploadMediaURL' | 'uploadMediaCommon'>;

/** `failed` counts the files that did not arrive. Whatever else goes wrong rejects. */
export interface UploadResult {
  items: MediaItem[];
  failed: number;
}

export async function uploadFiles(api: Uploads, files: readonly DeviceFile[]): Promise<UploadResult> {
  const answer = await api.uploadMedia(await buildForm(files.map((file) => ['files[]', file] as const)));
  return answer.ok ? { items: answer.data, failed: 0 } : { items: [], failed: files.length };
}

/** To the core service, in one request. Photos that were made smaller follow the others. */
export async function uploadToKorvi(api: Uploads, photos: readonly PickedPhoto[]): Promise<UploadResult> {
  const ordered = [...photos.filter((photo) => !isLarge(photo)), ...photos.filter(isLarge)];
  return uploadFiles(api, await Promise.all(ordered.map(preparePhoto)));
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

async function store(api: Uploads, { file, url, fields, bucket, key }: Place): Promise<StoredFile | null> {
  const form = await buildForm([
    ...FORM_FIELDS.map((name) => [name, fields[name] ?? ''] as const),
    ['file', file],
  ]);
  const sent = await api.uploadMediaCommon(url, form);
  return sent.kind === 'ok' ? { bucket, path: key, type: file.type, url: file.uri } : null;
}

/** To the storage service, each file on its own, once there is a place for all of them. */
export async function uploadToStorage(
  api: Uploads,
  photos: readonly PickedPhoto[],
  folder?: string,
): Promise<UploadResult> {
  const files = await Promise.all(photos.map(preparePhoto));
  const places = await Promise.all(files.map((file) => findPlace(api, file, folder)));
  const stored = await Promise.all(places.map((place) => store(api, place)));
  const items = stored.filter((item) => item !== null);
  return { items, failed: stored.length - items.length };
}
