import type { ListingMedia } from 'App/services/records';

/** Translation keys. */
const TITLES = { exterior: 'exterior_title', interior: 'interior_title' };

export interface PhotoSection {
  title: string;
  photos: string[];
  /** What a photo that was opened can be swiped through, and where this section begins in it. */
  among: string[];
  first: number;
}

/** The photos of a car by where they were taken; those from inside and from outside open apart. */
export const sectionsApart = (images: readonly ListingMedia[] = []): PhotoSection[] =>
  Object.entries(TITLES).map(([type, title]) => {
    const photos = images.filter((image) => image.type === type).map(({ media }) => media.url);
    return { title, photos, among: photos, first: 0 };
  });

/** They open as one row. */
export function photoSections(images: readonly ListingMedia[] | undefined): PhotoSection[] {
  const sections = sectionsApart(images);
  const among = sections.flatMap(({ photos }) => photos);
  let first = 0;
  return sections.map((section) => {
    const placed = { ...section, among, first };
    first += section.photos.length;
    return placed;
  });
}
