/*
 * Shows a guest one car: photo header, summary, host, features and mileage, then a blurred block
 * with a sign-up button. The page draws in stages, from whatever the route params carry up to the
 * record that useGuestCar returns. Until that record arrives, the lower part is a loading
 * indicator and the photos can't be opened. Signing up from here first stores the car in
 * carBeforeLogIn and then opens the landing screen.
 */
import { CarCardContent } from 'App/domain/car/CarCardContent';
import { CarDetailsStyles } from 'App/domain/car/CarDetailsStyles';
import { CarFeatures } from 'App/domain/car/CarFeatures';
import { CarBar, CarCaption } from 'App/domain/car/CarHeader';
import { CarMileage } from 'App/domain/car/CarMileage';
import { carBeforeLogIn } from 'App/domain/car/visit';
import { Host } from 'App/domain/person/Host';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { goBack, openRoute } from 'App/navigation/openRoute';
import type { Listing } from 'App/services/records';
import { Button } from 'App/ui/buttons/Button';
import { Card } from 'App/ui/lists/Card';
import { Divider } from 'App/ui/lists/Divider';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { PhotoHeaderPage } from 'App/ui/pages/PhotoHeaderPage';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type GuestCarParams, useGuestCar } from './useGuestCar';

export default function GuestCarDetailsScreen({ route: { params } }: ScreenProps<GuestCarParams>) {
  const loadedCar = useGuestCar(params);
  // The loaded record wins over the one in the params. A card that passes data gets a page at
  // once; a route opened with a uuid alone has neither at first and shows LoadingPage.
  const car = loadedCar ?? params.data;
  if (!car) return <LoadingPage />;
  // The card that opened the page knows only the first photo.
  const openPhotos = () => {
    // The header and caption can be pressed before loading ends, so an early press has to do
    // nothing instead of opening an incomplete gallery.
    if (loadedCar) openRoute('GuestCarImagesScreen', { images: loadedCar.listingMedia });
  };
  const logIn = () => {
    // Stored before the route changes, so the car is already there when the landing screen first
    // renders. GuestHomeScreen clears it again on focus.
    carBeforeLogIn.set({ id: car.uuid, route: params.route, origin: params.origin });
    openRoute('LandingScreen');
  };
  return (
    <PhotoHeaderPage
      photo={car.featuredMedia}
      bar={<CarBar car={car} />}
      caption={<CarCaption car={car} openPhotos={openPhotos} />}
      onPhotoPress={openPhotos}
    >
      <CarCardContent isHeading data={car} cardContentStyle={CarDetailsStyles.carDetailContent} />
      {loadedCar ? (
        <Details car={loadedCar} logIn={logIn} />
      ) : (
        <LoadingIndicator animated style={styles.rest} />
      )}
    </PhotoHeaderPage>
  );
}

/**
 * Gets the loaded record, never the preview from the params, so its sections don't have to cope
 * with a partial car. The host is left out when the user is missing or the first name is empty.
 */
const Details = ({ car, logIn }: { car: Listing; logIn: () => void }) => (
  <>
    <View style={styles.sections}>
      {car.user?.firstName ? <Host user={car.user} /> : null}
      <Divider />
      <CarFeatures features={car.features} />
      <Divider />
      <CarMileage car={car} />
    </View>
    <HiddenDetails logIn={logIn} />
  </>
);

/**
 * Stands in for the whole page, header included, so it brings its own back button and keeps clear
 * of the status bar with the top inset.
 */
function LoadingPage() {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.loading, { paddingTop: top }]}>
      <HeaderBar leftIcon={Images.leftArrow} leftAction={goBack} />
      <LoadingIndicator />
    </View>
  );
}

/** A blurred picture in place of the details that only members see, and the button to sign up. */
const HiddenDetails = ({ logIn }: { logIn: () => void }) => (
  <View style={CarDetailsStyles.imageBackground}>
    <PictureView picture={Images.detailsBlurred} width="100%" height="100%" style={StyleSheet.absoluteFill} />
    <Card style={styles.card}>
      <AppText tKey="guest_car_detail_hidden_title" accessibilityRole="header" bold title dark centered />
      <AppText tKey="guest_car_detail_hidden_details" centered />
      <Button title="guest_login_signup_btn" small onPress={logIn} buttonStyles={styles.button} />
    </Card>
  </View>
);

/**
 * The minimum height in rest holds space for the indicator under the summary while the details
 * load.
 */
const styles = StyleSheet.create({
  loading: { flex: 1, backgroundColor: Colors.background },
  rest: { minHeight: 240 },
  sections: { gap: Metrics.section, padding: Metrics.section },
  card: { gap: 12, padding: Metrics.section, marginTop: scale(120), marginHorizontal: Metrics.doubleSection },
  button: { alignSelf: 'center', paddingHorizontal: Metrics.doubleSection },
});
