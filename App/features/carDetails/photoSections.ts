import type { ListingMedia } from 'App/services/records';

/** Translation keys. */
const TITLES = { exterior: 'exterior_title', interior: 'interior_title' };

/** The photos of a car by where they were taken; `first` is the place of a section's first photo among all. */
export function photoSections(images: readonly ListingMedia[] = []) {
  let first = 0;
  return Object.entries(TITLES).map(([type, title]) => {
    const photos = images.filter((image) => image.type === type).map(({ media }) => media.url);
    const section = { title, photos, first };
    first += photos.length;
    return section;
  });
}
