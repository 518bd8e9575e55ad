import { WEB_LINKS } from 'App/context/country';
import { CarCardContent } from 'App/domain/car/CarCardContent';
import { CarDetailsStyles } from 'App/domain/car/CarDetailsStyles';
import { CarFeatures } from 'App/domain/car/CarFeatures';
import { CarBar, CarCaption } from 'App/domain/car/CarHeader';
import { MileageSection } from 'App/domain/car/MileageSection';
import { Host } from 'App/domain/person/Host';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { goBack, openRoute } from 'App/navigation/openRoute';
import { Divider } from 'App/ui/lists/Divider';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { PhotoHeaderPage } from 'App/ui/pages/PhotoHeaderPage';
import { withSum } from 'App/ui/text/formatPrice';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HiddenDetails } from './HiddenDetails';
import { type GuestCarParams, useGuestCar } from './useGuestCar';

export default function GuestCarDetailsScreen({ route }: ScreenProps<GuestCarParams>) {
  const car = useGuestCar(route.params);
  if (!car) return <Waiting />;
  const openPhotos = () => openRoute('GuestCarImagesScreen', { images: car.listingMedia });
  return (
    <PhotoHeaderPage
      photo={car.featuredMedia}
      bar={<CarBar car={car} />}
      caption={<CarCaption car={car} openPhotos={openPhotos} />}
      onPhotoPress={openPhotos}
    >
      <CarCardContent data={car} cardContentStyle={CarDetailsStyles.carDetailContent} />
      <View style={styles.sections}>
        {car.user?.firstName ? <Host user={car.user} /> : null}
        <Divider />
        <CarFeatures features={car.features} />
        <Divider />
        <MileageSection
          text={withSum('car_detail_mileage_details', car.pricing.currency)}
          link={WEB_LINKS.Faq}
        />
      </View>
      <HiddenDetails />
    </PhotoHeaderPage>
  );
}

function Waiting() {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.waiting, { paddingTop: top }]}>
      <HeaderBar leftIcon={Images.leftArrow} leftAction={goBack} />
      <LoadingIndicator />
    </View>
  );
}

const styles = StyleSheet.create({
  waiting: { flex: 1, backgroundColor: Colors.background },
  sections: { gap: Metrics.section, padding: Metrics.section },
});
