import type { Media } from 'App/services/records';
import { randomUUID } from 'node:crypto';
import type { UploadedFile } from './body';
import type { World } from './world';

export function saveFile(world: World, { type, bytes }: UploadedFile): Media {
  const id = randomUUID();
  // The app tells documents from photos by their address.
  const url = `/media/files/${id}${type === 'application/pdf' ? '.pdf' : ''}`;
  world.files.set(url, { type, bytes });
  return { id, url };
}
