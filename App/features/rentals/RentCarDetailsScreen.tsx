import { CarBar, CarCaption } from 'App/features/carDetails/CarHeader';
import { api } from 'App/services/api';
import type { ScreenProps } from 'App/shell/navigation/lazyScreen';
import { openRoute } from 'App/shell/navigation/openRoute';
import { PhotoHeaderPage } from 'App/ui/PhotoHeaderPage';
import { Colors } from 'App/ui/theme/Colors';
import { useLoadedInView } from 'App/ui/useLoadedInView';
import { StyleSheet, View } from 'react-native';
import { RentalActions } from './actions/RentalActions';
import { BookedCar } from './details/BookedCar';
import type { RentalParams } from './params';

/** A guest's page of one of their bookings: as its list knows it at first, and read anew at each return. */
export default function RentCarDetailsScreen({ route: { params } }: ScreenProps<RentalParams>) {
  const { item, history = false } = params;
  const booking = useLoadedInView(() => api.getBooking(item.id)).data ?? item;
  const { listing } = booking;
  const openPhotos = () => openRoute('RentCarImagesScreen', { images: listing.listingMedia });
  return (
    <View style={styles.screen}>
      <PhotoHeaderPage
        photo={listing.featuredMedia}
        bar={<CarBar car={listing} />}
        caption={<CarCaption car={listing} openPhotos={openPhotos} />}
        onPhotoPress={openPhotos}
      >
        <BookedCar booking={booking} history={history} />
      </PhotoHeaderPage>
      <RentalActions booking={booking} history={history} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Colors.background } });
