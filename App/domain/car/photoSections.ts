import type { TextKey } from 'App/base/translations/en';
import type { ListingMedia } from 'App/services/records';

const TITLES = { exterior: 'exterior_title', interior: 'interior_title' } as const;

export interface PhotoSection {
  title: TextKey;
  photos: string[];
  /** What one can swipe through after opening a photo of this section. */
  viewerPhotos: string[];
  /** Place of the section's first photo in `viewerPhotos`. */
  viewerStart: number;
}

/** Photos from outside and from inside the car. In the viewer one swipes through those of one section only. */
export const separatePhotoSections = (images: readonly ListingMedia[] = []): PhotoSection[] =>
  Object.entries(TITLES).map(([type, title]) => {
    const photos = images.filter((image) => image.type === type).map(({ media }) => media.url);
    return { title, photos, viewerPhotos: photos, viewerStart: 0 };
  });

/** As `separatePhotoSections`, but in the viewer one swipes through all photos of the car. */
export function photoSections(images: readonly ListingMedia[] | undefined): PhotoSection[] {
  const sections = separatePhotoSections(images);
  const viewerPhotos = sections.flatMap(({ photos }) => photos);
  let viewerStart = 0;
  return sections.map((section) => {
    const joined = { ...section, viewerPhotos, viewerStart };
    viewerStart += section.photos.length;
    return joined;
  });
}
