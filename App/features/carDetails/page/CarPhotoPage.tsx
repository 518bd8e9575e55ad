import { BookmarkButton } from 'App/domain/car/BookmarkButton';
import { CarBar, CarCaption } from 'App/domain/car/CarHeader';
import { openRoute } from 'App/navigation/openRoute';
import type { Listing } from 'App/services/records';
import { PhotoHeaderPage } from 'App/ui/pages/PhotoHeaderPage';
import type { ReactNode, Ref } from 'react';
import type { ScrollView } from 'react-native';

interface CarPhotoPageProps {
  car: Listing;
  /** The record whose bookmark is shown, where the card draws another than `car`. */
  marked?: Listing;
  /** In place of marking the car itself. */
  mark?: () => void;
  scroller?: Ref<ScrollView>;
  children: ReactNode;
}

/** A page under the car's photo, with all that can be done with the car at any time. */
export function CarPhotoPage({ car, marked = car, mark, scroller, children }: CarPhotoPageProps) {
  const openPhotos = () => openRoute('CarImagesScreen', { images: car.listingMedia });
  return (
    <PhotoHeaderPage
      photo={car.featuredMedia}
      bar={
        <CarBar car={car}>
          <BookmarkButton car={marked} onPress={mark} reach={12} />
        </CarBar>
      }
      caption={<CarCaption car={car} openPhotos={openPhotos} />}
      onPhotoPress={openPhotos}
      scroller={scroller}
    >
      {children}
    </PhotoHeaderPage>
  );
}
