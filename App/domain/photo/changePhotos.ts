import { addressOf, type MediaItem } from 'App/services/photoUpload';

/** What the owner of a `CustomImagePicker` holds after a change: it hands over new photos, or with "remove" all that are left. */
export function changePhotos<Item extends MediaItem>(
  photos: readonly Item[] | undefined,
  given: readonly Item[],
  mode?: 'remove',
): Item[] {
  if (mode === 'remove') return [...given];
  const known = new Set(photos?.map(addressOf));
  return [...(photos ?? []), ...given.filter((photo) => !known.has(addressOf(photo)))];
}
