import { photosOf } from 'App/domain/car/hostListing';
import { type CarPhoto, PhotoUploads } from 'App/domain/car/PhotoUploads';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { isSamePhoto, notIn } from 'App/services/photoUpload';
import type { HostListing } from 'App/services/records';
import type { OwnListingParams } from '../params';
import { useChangeListing, useOwnListing } from '../useOwnListing';
import { EditPage } from './EditPage';

/** Lets the host add and remove photos and choose the one that stands for the car. Each change is saved at once. */
export default function CarPhotoEditScreen({ route: { params } }: ScreenProps<OwnListingParams>) {
  const car = useOwnListing(params.uuid);
  return <EditPage title="upload_photos">{car && <Photos car={car} />}</EditPage>;
}

type Photos = Record<'exterior' | 'interior', CarPhoto[]>;

function usePhotoEdit(car: HostListing) {
  const changeListing = useChangeListing(car.uuid, 'updated_successfully');
  /** `change` is given the photos of that moment: an upload may take long, and the host may change them elsewhere, too. */
  const save = (change: (held: Photos) => Partial<Photos>) =>
    void changeListing((now) => {
      const held = photosOf(now);
      const { exterior, interior } = { ...held, ...change(held) };
      return { exteriorMedia: exterior, interiorMedia: interior };
    });
  return {
    change: (kind: keyof Photos, photos: CarPhoto[], mode?: 'remove') => {
      if (mode !== 'remove')
        return save(({ [kind]: held }) => ({ [kind]: [...held, ...photos.filter(notIn(held))] }));
      const removed = photosOf(car)[kind].filter((photo) => !photos.includes(photo));
      save(({ [kind]: held }) => ({ [kind]: held.filter(notIn(removed)) }));
    },
    /** The back end is told of a new cover by `setFeatured`. */
    chooseCover: (cover: CarPhoto) =>
      save(({ exterior }) => ({
        exterior: exterior.map((photo) =>
          isSamePhoto(photo, cover) ? { ...photo, isFeatured: true, setFeatured: true } : photo,
        ),
      })),
  };
}

function Photos({ car }: { car: HostListing }) {
  const { change, chooseCover } = usePhotoEdit(car);
  return <PhotoUploads photos={photosOf(car)} onChange={change} onCover={chooseCover} />;
}
