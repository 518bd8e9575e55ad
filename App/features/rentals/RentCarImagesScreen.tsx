import { CarGallery } from 'App/features/carDetails/CarGallery';
import type { CarImagesParams } from 'App/features/carDetails/CarImagesScreen';
import { sectionsApart } from 'App/features/carDetails/photoSections';
import type { ScreenProps } from 'App/shell/navigation/lazyScreen';

/** The newest photos first; those from outside and from inside open apart. */
export default function RentCarImagesScreen({ route: { params } }: ScreenProps<CarImagesParams>) {
  return <CarGallery sections={sectionsApart([...(params?.images ?? [])].reverse())} counted />;
}
