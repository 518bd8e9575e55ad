import type { Media } from 'App/services/records';

/** What a photo picker hands over: the photos that are left after one was removed, or the new ones. */
export function changePhotos(photos: readonly Media[], given: readonly Media[], mode?: 'remove'): Media[] {
  if (mode === 'remove') return [...given];
  const known = new Set(photos.map(({ url }) => url));
  return [...photos, ...given.filter(({ url }) => !known.has(url))];
}
