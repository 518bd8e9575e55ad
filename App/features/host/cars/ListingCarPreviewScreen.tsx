import { OwnCarPreview } from 'App/domain/car/OwnCarPreview';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { openRoute } from 'App/navigation/openRoute';
import type { OwnListingParams } from '../params';
import { useOwnListing } from '../useOwnListing';

export default function ListingCarPreviewScreen({ route: { params } }: ScreenProps<OwnListingParams>) {
  const car = useOwnListing(params.uuid);
  if (!car) return null;
  const openPhotos = () => openRoute('ListingPreviewImagesScreen', { images: car.listingMedia });
  return <OwnCarPreview car={car} isListed openPhotos={openPhotos} />;
}
