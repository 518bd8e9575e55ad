import { isPicture, releaseFile, resizePhoto } from 'App/platform/files';
import type { DeviceFile, PickedPhoto } from 'App/platform/files/types';

const LARGE = 1.5;
const BOX = { width: 1920, height: 1080, quality: 75 };

/** Sizes count in MiB, to two decimals. */
export const isLarge = ({ size }: Pick<PickedPhoto, 'size'>) =>
  Math.round((size / 1024 / 1024) * 100) / 100 >= LARGE;

const lastPart = (path: string) => path.split('/').at(-1) ?? path;

/** An empty file, a renamed document, or a format that this device doesn't know. */
export class UnreadablePhoto extends Error {}

/**
 * The file to send: large photos are made smaller first. Rejects with `UnreadablePhoto` before anything is sent: the
 * services take such a file, and somebody finds out days later.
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
