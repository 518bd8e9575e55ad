import { isPicture, releaseFile, resizePhoto } from 'App/platform/files';
import type { DeviceFile, PickedPhoto } from 'App/platform/files/types';

/** MiB. */
const LARGE = 1.5;
/** Large photos are made to fit into this. */
const BOX = { width: 1920, height: 1080, quality: 75 };

/** Compares the size in MiB, rounded to two decimals. */
export const isLarge = ({ size }: Pick<PickedPhoto, 'size'>) =>
  Math.round((size / 1024 / 1024) * 100) / 100 >= LARGE;

const lastPart = (path: string) => path.split('/').at(-1) ?? path;

/** The file is empty, a renamed document, or a picture in a format that this device doesn't know. */
export class UnreadablePhoto extends Error {}

/**
 * Makes a large photo smaller, and answers with the file to send. Rejects with `UnreadablePhoto` when the file is no
 * picture: the services would take it, and the member would hear of it days later.
 */
export async function preparePhoto(photo: PickedPhoto): Promise<DeviceFile> {
  const uri = photo.sourceURL ?? photo.path;
  const asTaken = { uri, type: photo.mime, name: photo.filename ?? lastPart(photo.path) };
  const file = isLarge(photo)
    ? await resizePhoto(uri, BOX).catch(() => null)
    : (await isPicture(uri)) && asTaken;
  if (file !== asTaken) releaseFile(photo.path);
  if (!file) throw new UnreadablePhoto('The file is no picture that can be read here');
  return file;
}
