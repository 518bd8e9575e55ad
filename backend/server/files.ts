import type { Media } from 'App/services/records';
import { randomUUID } from 'node:crypto';
import type { UploadedFile } from './body';
import { refuse } from './refusal';
import type { World } from './world';

export function saveFile(world: World, { type, bytes }: UploadedFile): Media {
  if (bytes.length === 0) throw refuse(422, 'The file is empty', { errors: ['empty_file'] });
  const id = randomUUID();
  // The app tells documents from photos by their address.
  const url = `/media/files/${id}${type === 'application/pdf' ? '.pdf' : ''}`;
  world.files.set(url, { type, bytes });
  return { id, url };
}

/** How JPEG, PNG, GIF, WebP, HEIC and AVIF files begin. */
const PICTURE = /^(\xFF\xD8\xFF|\x89PNG|GIF8|RIFF.{4}WEBP|.{4}ftyp(hei|hev|mif|msf|avi))/s;

/** Looks at the file itself: its name and type are only what the sender says. */
export function savePicture(world: World, file: UploadedFile): Media {
  const isPicture = PICTURE.test(file.bytes.toString('latin1', 0, 16));
  if (file.bytes.length > 0 && !isPicture) {
    throw refuse(422, 'This file is not a picture', { errors: ['not_a_picture'] });
  }
  return saveFile(world, file);
}
