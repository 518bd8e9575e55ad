import { useT } from 'App/base/translations/Translator';
import { CarBar, CarCaption } from 'App/domain/car/CarHeader';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { openRoute } from 'App/navigation/openRoute';
import { useFreshlyLoaded } from 'App/requests/useLoaded';
import { api } from 'App/services/api';
import { PhotoHeaderPage } from 'App/ui/pages/PhotoHeaderPage';
import { useIsInView } from 'App/ui/pages/useIsInView';
import { Colors } from 'App/ui/theme/Colors';
import { tellNextScreen } from 'App/ui/windows/flashMessage';
import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { RentalActions } from './actions/RentalActions';
import { awaitsAnswer } from './bookingStages';
import { BookedCar } from './details/BookedCar';
import type { RentalParams } from './params';

/** A guest's page of one booking. At first it shows the record of the list, then reads the booking and keeps it up to date. */
export default function RentCarDetailsScreen({ route: { params } }: ScreenProps<RentalParams>) {
  const { item, history = false } = params;
  const { data, load } = useFreshlyLoaded(
    () => api.getBooking(item.id),
    (now) => !history && awaitsAnswer(now ?? item),
  );
  const booking = data ?? item;
  const { listing } = booking;
  const t = useT();
  const navigation = useNavigation();
  // Waits while another page covers this one: the guest may be choosing the refund there already.
  const isDeclined = useIsInView() && !history && booking.status === 'pending_refund';
  useEffect(() => {
    if (!isDeclined) return;
    // That page has the button for the refund.
    navigation.dispatch(StackActions.replace('RentBookingDetailsScreen', { item: booking }));
    tellNextScreen(t('request_was_declined'), 'warning');
  }, [isDeclined]);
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
      <RentalActions booking={booking} history={history} readBooking={load} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Colors.background } });
