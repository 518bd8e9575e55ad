/*
 * Groups the photos from the route's parameters and shows them in the gallery, uncounted; the
 * parameters may be missing.
 */
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { CarGallery } from './CarGallery';
import { photoSections } from './photoSections';
import type { CarImagesParams } from './visit';

export default function CarImagesScreen({ route: { params } }: ScreenProps<CarImagesParams>) {
  return <CarGallery sections={photoSections(params?.images)} />;
}
