import { resizePhoto } from 'App/platform/files';
import type { DeviceFile, PickedPhoto } from 'App/platform/files/types';

const LARGE = 1.5;
const BOX = { width: 1920, height: 1080, quality: 75 };

/** Sizes count in MiB, to two decimals. */
export const isLarge = ({ size }: Pick<PickedPhoto, 'size'>) =>
  Math.round((size / 1024 / 1024) * 100) / 100 >= LARGE;

const lastPart = (path: string) => path.split('/').at(-1) ?? path;

/** The file to send: large photos are made smaller first. Rejects when the photo can't be read. */
export async function preparePhoto(photo: PickedPhoto): Promise<DeviceFile> {
  const uri = photo.sourceURL ?? photo.path;
  if (isLarge(photo)) return resizePhoto(uri, BOX);
  return { uri, type: photo.mime, name: photo.filename ?? lastPart(photo.path) };
}
