import { CarCardContent } from 'App/features/carDetails/CarCardContent';
import { CarDetailsStyles } from 'App/features/carDetails/CarDetailsStyles';
import { CarFeatures } from 'App/features/carDetails/CarFeatures';
import { CarBar, CarCaption } from 'App/features/carDetails/CarHeader';
import { MileageSection } from 'App/features/carDetails/MileageSection';
import { Host } from 'App/features/carDetails/page/Host';
import { WEB_LINKS } from 'App/shell/country';
import type { ScreenProps } from 'App/shell/navigation/lazyScreen';
import { goBack, openRoute } from 'App/shell/navigation/openRoute';
import { Divider } from 'App/ui/Divider';
import { withSum } from 'App/ui/formatPrice';
import { HeaderBar } from 'App/ui/HeaderBar';
import { LoadingIndicator } from 'App/ui/LoadingIndicator';
import { PhotoHeaderPage } from 'App/ui/PhotoHeaderPage';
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
