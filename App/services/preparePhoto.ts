import type { TextKey } from 'App/base/translations/en';
import { releaseFile, resizePhoto } from 'App/platform/files';
import type { DeviceFile, PhotoBox, PhotoError, PickedPhoto } from 'App/platform/files/types';

/** MiB. */
const LARGE = 1.5;
/** Large photos are made to fit into this. */
const BOX = { width: 1920, height: 1080, quality: 75 };
/** All others keep their size, so that papers can still be read. */
const OWN_SIZE = { ...BOX, width: Infinity, height: Infinity };

/** Compares the size in MiB, rounded to two decimals. */
export const isLarge = ({ size }: Pick<PickedPhoto, 'size'>) =>
  Math.round((size / 1024 / 1024) * 100) / 100 >= LARGE;

/**
 * Thrown for a photo that can't be sent: its file is empty, or no picture in spite of its name, or in a format that this device
 * can't read. Some browsers also let web pages read no photos at all.
 */
export class UnreadablePhoto extends Error {
  constructor(
    /** What to tell the person. */
    readonly text: TextKey,
  ) {
    super(text);
  }
}

/**
 * Draws a photo anew, and answers with the file to send: the original may tell where it was taken, such as at the home of a
 * host who hides it. Rejects with `UnreadablePhoto` when the file is no picture: the services would take it, and the member
 * would hear of it days later.
 */
export async function preparePhoto(photo: PickedPhoto): Promise<DeviceFile> {
  // What is clear in a PNG would turn black on Android if it became a JPEG.
  const type = photo.mime === 'image/png' ? 'image/png' : 'image/jpeg';
  const box: PhotoBox = isLarge(photo) ? BOX : { ...OWN_SIZE, type };
  try {
    return await resizePhoto(photo.sourceURL ?? photo.path, box);
  } catch (error) {
    throw new UnreadablePhoto((error as PhotoError).isHidden ? 'photos_hidden' : 'unreadable_photo');
  } finally {
    releaseFile(photo.path);
  }
}
