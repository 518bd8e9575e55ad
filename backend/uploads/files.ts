import type { Media } from 'App/services/records';
import { randomUUID } from 'node:crypto';
import { refuse } from 'backend/base/refusal';
import type { UploadedFile } from 'backend/base/route';
import { stateOf } from 'backend/base/world';
import type { Member } from 'backend/person/members';
import type { MemberCall } from 'backend/person/signIns';

export interface StoredFile {
  type: string;
  bytes: Buffer;
  /** Who has sent it. */
  owner?: Member;
}

/** By their addresses on this server. */
export const files = stateOf(() => new Map<string, StoredFile>());

const addressOf = (id: string) => `/media/files/${id}`;

type Sender = Pick<MemberCall, 'world' | 'me'>;

export function saveFile({ world, me }: Sender, { type, bytes }: UploadedFile): Media {
  if (bytes.length === 0) throw refuse(422, 'The file is empty', { errors: ['empty_file'] });
  const id = randomUUID();
  // The app sees from the address whether to show a photo or a document.
  const url = `${addressOf(id)}${type === 'application/pdf' ? '.pdf' : ''}`;
  files(world).set(url, { type, bytes, owner: me });
  return { id, url };
}

/** How JPEG, PNG, GIF, WebP, HEIC and AVIF files begin. */
const PICTURE = /^(\xFF\xD8\xFF|\x89PNG|GIF8|RIFF.{4}WEBP|.{4}ftyp(hei|hev|mif|msf|avi))/s;

/** Refuses what is no picture. The file's first bytes tell: its name and type are only what the sender says. */
export function savePicture(sender: Sender, file: UploadedFile): Media {
  const isPicture = PICTURE.test(file.bytes.toString('latin1', 0, 16));
  if (file.bytes.length > 0 && !isPicture) {
    throw refuse(422, 'This file is not a picture', { errors: ['not_a_picture'] });
  }
  return saveFile(sender, file);
}

/** Finds the file with the record's id. Only its sender may use it, and nothing from elsewhere is shown to others. */
export function ownFile({ world, me }: Sender, record: unknown, endings = ['', '.pdf']): Media {
  const { id } = Object(record) as { id?: unknown };
  const addresses = typeof id === 'string' ? endings.map((ending) => `${addressOf(id)}${ending}`) : [];
  const url = addresses.find((address) => files(world).get(address)?.owner === me);
  if (url) return { id: String(id), url };
  throw refuse(422, 'A photo was not found: please take it again', { errors: ['media'] });
}

export const ownPicture = (sender: Sender, record: unknown): Media => ownFile(sender, record, ['']);
