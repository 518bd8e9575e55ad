import { CarGallery } from 'App/domain/car/CarGallery';
import { separatePhotoSections } from 'App/domain/car/photoSections';
import type { CarImagesParams } from 'App/domain/car/visit';
import type { ScreenProps } from 'App/navigation/lazyScreen';

/** The photos of a booked car, newest first. Exterior and interior photos open in separate sections. */
export default function RentCarImagesScreen({ route: { params } }: ScreenProps<CarImagesParams>) {
  return <CarGallery sections={separatePhotoSections([...(params?.images ?? [])].reverse())} counted />;
}
