import { BookmarkButton } from 'App/domain/car/BookmarkButton';
import { CarBar, CarCaption } from 'App/domain/car/CarHeader';
import { openRoute } from 'App/navigation/openRoute';
import type { Listing } from 'App/services/records';
import { PhotoHeaderPage } from 'App/ui/pages/PhotoHeaderPage';
import type { ReactNode, Ref } from 'react';
import type { ScrollView } from 'react-native';

interface CarPhotoPageProps {
  car: Listing;
  /** The record whose bookmark the page shows and changes. */
  markedCar?: Listing;
  /** Called instead of changing the bookmark of `markedCar`. */
  toggleMark?: () => void;
  scroller?: Ref<ScrollView>;
  children: ReactNode;
}

/** A page below the car's photo, with buttons to go back, share the car and mark it. */
export function CarPhotoPage({ car, markedCar = car, toggleMark, scroller, children }: CarPhotoPageProps) {
  const openPhotos = () => openRoute('CarImagesScreen', { images: car.listingMedia });
  return (
    <PhotoHeaderPage
      photo={car.featuredMedia}
      bar={
        <CarBar car={car}>
          <BookmarkButton car={markedCar} onPress={toggleMark} reach={12} />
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
