/*
 * Opens a gallery with the photos handed over by the route.
 */
import type { ScreenProps } from 'App/navigation/lazyScreen';
import type { ListingMedia } from 'App/services/records';
import { CarGallery } from './CarGallery';
import { separatePhotoSections } from './photoSections';

export type OwnCarImagesParams = { images?: readonly ListingMedia[] } | undefined;

/** All photos of a host's own car, the newest first. */
export default function OwnCarImagesScreen({ route: { params } }: ScreenProps<OwnCarImagesParams>) {
  // Copied first, because reverse works in place and would turn the route's own array. Missing
  // params give an empty list.
  return <CarGallery sections={separatePhotoSections([...(params?.images ?? [])].reverse())} />;
}
