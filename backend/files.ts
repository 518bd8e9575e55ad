/*
 * Keeps an uploaded file in the world's files under a newly generated address, and returns its id
 * and that address.
 */
import type { Media } from 'App/services/records';
import { randomUUID } from 'node:crypto';
import type { UploadedFile } from './body';
import type { World } from './world';

export function saveFile(world: World, { type, bytes }: UploadedFile): Media {
  const id = randomUUID();
  const url = `/media/files/${id}`;
  world.files.set(url, { type, bytes });
  return { id, url };
}
