/*
 * Arranges the photos from the route's parameters into sections for the gallery. Without
 * parameters, `photoSections` is given undefined and must cope with it.
 */
import type { ListingMedia } from 'App/services/records';
import type { ScreenProps } from 'App/shell/navigation/lazyScreen';
import { CarGallery } from './CarGallery';
import { photoSections } from './photoSections';

export type CarImagesParams = { images?: ListingMedia[] } | undefined;

export default function CarImagesScreen({ route: { params } }: ScreenProps<CarImagesParams>) {
  return <CarGallery sections={photoSections(params?.images)} />;
}
