import { type CarPhoto, PhotoUploads } from 'App/domain/car/PhotoUploads';
import { changePhotos } from 'App/domain/photo/changePhotos';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import type { HostListing } from 'App/services/records';
import type { RootState } from 'App/state';
import { MyCarsSelectors } from 'App/state/myCars';
import { useRef, useState } from 'react';
import { useStore } from 'react-redux';
import type { OwnListingParams } from '../params';
import { useChangeListing, useOwnListing } from '../useOwnListing';
import { EditPage } from './EditPage';

/** Lets the host add and remove photos and choose the one that stands for the car. Each change is saved at once. */
export default function CarPhotoEditScreen({ route: { params } }: ScreenProps<OwnListingParams>) {
  const car = useOwnListing(params.uuid);
  return <EditPage title="upload_photos">{car && <Photos car={car} />}</EditPage>;
}

type Photos = Record<'exterior' | 'interior', CarPhoto[]>;

const photosOf = ({ listingMedia }: HostListing): Photos => ({
  exterior: listingMedia.filter(({ type }) => type === 'exterior'),
  interior: listingMedia.filter(({ type }) => type === 'interior'),
});

/** As the back end is told of a new cover: `setFeatured` marks the photo that the host has just chosen. */
const withCover = (photos: readonly CarPhoto[], cover: CarPhoto) =>
  photos.map((photo) => (photo.id === cover.id ? { ...photo, isFeatured: true, setFeatured: true } : photo));

function usePhotoEdit(car: HostListing) {
  const store = useStore<RootState>();
  const changeListing = useChangeListing(car.uuid, 'updated_successfully');
  const [changed, setChanged] = useState<Photos>();
  const latest = useRef<Photos>(undefined);
  const changes = useRef(0);

  /** Shows the photos as they will be. When nothing more is on its way, the back end's own are shown again. */
  const save = async (next: Photos, sent: Photos = next) => {
    changes.current += 1;
    const change = changes.current;
    latest.current = next;
    setChanged(next);
    await changeListing({ exteriorMedia: sent.exterior, interiorMedia: sent.interior });
    if (change !== changes.current) return;
    latest.current = undefined;
    setChanged(undefined);
  };
  /** Read from the store: an upload may end after the host has left the page, when `car` is no longer kept up to date. */
  const present = () =>
    latest.current ?? photosOf(MyCarsSelectors.getItem(store.getState().myCars, car.uuid)[0] ?? car);
  return {
    photos: changed ?? photosOf(car),
    change: (kind: keyof Photos, photos: CarPhoto[], mode?: 'remove') =>
      void save({ ...present(), [kind]: changePhotos(present()[kind], photos, mode) }),
    chooseCover: (cover: CarPhoto) => {
      const photos = present();
      void save(photos, { ...photos, exterior: withCover(photos.exterior, cover) });
    },
  };
}

function Photos({ car }: { car: HostListing }) {
  const { photos, change, chooseCover } = usePhotoEdit(car);
  return <PhotoUploads photos={photos} onChange={change} onCover={chooseCover} />;
}
