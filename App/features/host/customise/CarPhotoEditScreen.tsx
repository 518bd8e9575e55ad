import { photosOf } from 'App/domain/car/hostListing';
import { type CarPhoto, PhotoUploads } from 'App/domain/car/PhotoUploads';
import { changePhotos } from 'App/domain/photo/changePhotos';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import type { HostListing } from 'App/services/records';
import type { RootState } from 'App/state';
import { MyCarsSelectors } from 'App/state/myCars';
import { useStore } from 'react-redux';
import type { OwnListingParams } from '../params';
import { useChangeListing, useOwnListing, withChanges } from '../useOwnListing';
import { EditPage } from './EditPage';

/** Lets the host add and remove photos and choose the one that stands for the car. Each change is saved at once. */
export default function CarPhotoEditScreen({ route: { params } }: ScreenProps<OwnListingParams>) {
  const car = useOwnListing(params.uuid);
  return <EditPage title="upload_photos">{car && <Photos car={car} />}</EditPage>;
}

type Photos = Record<'exterior' | 'interior', CarPhoto[]>;

/** As the back end is told of a new cover: `setFeatured` marks the photo that the host has just chosen. */
const withCover = (photos: readonly CarPhoto[], cover: CarPhoto) =>
  photos.map((photo) => (photo.id === cover.id ? { ...photo, isFeatured: true, setFeatured: true } : photo));

function usePhotoEdit(car: HostListing) {
  const store = useStore<RootState>();
  const changeListing = useChangeListing(car.uuid, 'updated_successfully');
  /** Read from the store: an upload may end after the host has left the page, when `car` is no longer kept up to date. */
  const present = () =>
    photosOf(withChanges(MyCarsSelectors.getItem(store.getState().myCars, car.uuid)[0] ?? car));
  const save = (changes: Partial<Photos>) => {
    const { exterior, interior } = { ...present(), ...changes };
    void changeListing({ exteriorMedia: exterior, interiorMedia: interior });
  };
  return {
    change: (kind: keyof Photos, photos: CarPhoto[], mode?: 'remove') =>
      save({ [kind]: changePhotos(present()[kind], photos, mode) }),
    chooseCover: (cover: CarPhoto) => save({ exterior: withCover(present().exterior, cover) }),
  };
}

function Photos({ car }: { car: HostListing }) {
  const { change, chooseCover } = usePhotoEdit(car);
  return <PhotoUploads photos={photosOf(car)} onChange={change} onCover={chooseCover} />;
}
