import type { Media } from 'App/services/records';
import { randomUUID } from 'node:crypto';
import type { Member } from '../member';
import type { UploadedFile } from './body';
import { refuse } from './refusal';
import type { World } from './world';

const addressOf = (id: string) => `/media/files/${id}`;

interface Sender {
  world: World;
  me: Member;
}

export function saveFile({ world, me }: Sender, { type, bytes }: UploadedFile): Media {
  if (bytes.length === 0) throw refuse(422, 'The file is empty', { errors: ['empty_file'] });
  const id = randomUUID();
  // The app tells documents from photos by their address.
  const url = `${addressOf(id)}${type === 'application/pdf' ? '.pdf' : ''}`;
  world.files.set(url, { type, bytes, owner: me });
  return { id, url };
}

/** How JPEG, PNG, GIF, WebP, HEIC and AVIF files begin. */
const PICTURE = /^(\xFF\xD8\xFF|\x89PNG|GIF8|RIFF.{4}WEBP|.{4}ftyp(hei|hev|mif|msf|avi))/s;

/** Looks at the file itself: its name and type are only what the sender says. */
export function savePicture(sender: Sender, file: UploadedFile): Media {
  const isPicture = PICTURE.test(file.bytes.toString('latin1', 0, 16));
  if (file.bytes.length > 0 && !isPicture) {
    throw refuse(422, 'This file is not a picture', { errors: ['not_a_picture'] });
  }
  return saveFile(sender, file);
}

/** A picture that this member has sent before: what is shown to others comes from nowhere else. */
export function ownPicture({ world, me }: Sender, record: unknown): Media {
  const { id } = Object(record) as { id?: unknown };
  const photo = typeof id === 'string' && { id, url: addressOf(id) };
  if (photo && world.files.get(photo.url)?.owner === me) return photo;
  throw refuse(422, 'A photo was not found: please take it again', { errors: ['media'] });
}
