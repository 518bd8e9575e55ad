import type { ScreenProps } from 'App/navigation/lazyScreen';
import { openRoute } from 'App/navigation/openRoute';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { ConfirmDialog } from 'App/ui/windows/ConfirmDialog';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { OwnListingParams } from '../params';
import { useOwnListing } from '../useOwnListing';
import { ListingMenu } from './ListingMenu';
import { useDeleteCar } from './useDeleteCar';

/** The menu of one car that is on the marketplace. */
export default function EditListingScreen({ route: { params } }: ScreenProps<OwnListingParams>) {
  const { uuid } = params;
  const car = useOwnListing(uuid);
  const [isAsked, setAsked] = useState(false);
  const deleteCar = useDeleteCar();
  const hideQuestion = () => setAsked(false);
  const confirm = () => {
    hideQuestion();
    if (!car) return;
    openRoute('OverviewScreen');
    void deleteCar(car);
  };
  return (
    <ListingMenu
      title={[car?.model?.brand.name, car?.model?.name].filter(Boolean).join(' ')}
      registrationNo={car?.registrationNo}
      rows={[
        {
          label: 'preferences_menu',
          count: car?.status === 'set_availability' ? 1 : 0,
          onPress: () => openRoute('ManagePreferencesScreen', params),
        },
        {
          label: 'bookings_menu',
          count: car?.bookingRequestsCount,
          onPress: () => openRoute('ListingReservationScreen', params),
        },
        { label: 'preview_listing_title', onPress: () => openRoute('ListingCarPreviewScreen', params) },
        { label: 'customise_car_menu', onPress: () => openRoute('CustomiseCarScreen', params) },
        { label: 'request_to_delete_menu', icon: Images.deleteGray, onPress: () => setAsked(true) },
      ]}
    >
      {car && (car.bookings.length > 0 || car.bookingRequestsCount > 0) ? (
        <ConfirmDialog
          visible={isAsked}
          title="active_bookings_title"
          btnText="okay_btn"
          onConfirmation={hideQuestion}
          hideModal={hideQuestion}
        />
      ) : (
        <ConfirmDialog
          visible={isAsked}
          title="delete_car_question"
          noBtn
          noBtnText="cancel_btn"
          btnText="yes_btn"
          btnStyle={styles.red}
          btnTextStyle={styles.redText}
          onConfirmation={confirm}
          hideModal={hideQuestion}
        />
      )}
    </ListingMenu>
  );
}

const styles = StyleSheet.create({
  red: { backgroundColor: Colors.error, borderWidth: 0 },
  redText: { color: Colors.snow },
});
