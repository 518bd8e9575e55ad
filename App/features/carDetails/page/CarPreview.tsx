/*
 * Fills the screen while the full record loads: with a car it draws the photo page and the card
 * with a spinner below, without one only a back button and a spinner.
 */
import { CarCardContent } from 'App/domain/car/CarCardContent';
import { CarDetailsStyles } from 'App/domain/car/CarDetailsStyles';
import { goBack } from 'App/navigation/openRoute';
import type { Listing } from 'App/services/records';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { Images } from 'App/ui/theme/images';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CarPhotoPage } from './CarPhotoPage';

/** Until the whole record is there: the car as the card knew it, or nothing yet. */
export function CarPreview({ car }: { car: Listing | undefined }) {
  const { top } = useSafeAreaInsets();
  // CarPhotoPage needs a record for its photo, bar and caption, so this branch brings its own
  // header and keeps it below the status bar by the top inset.
  if (!car) {
    return (
      <View style={[CarDetailsStyles.container, { paddingTop: top }]}>
        <HeaderBar leftIcon={Images.leftArrow} leftAction={goBack} />
        <LoadingIndicator animated />
      </View>
    );
  }
  // Neither marked nor mark is given, so the bookmark button gets this same record.
  return (
    <CarPhotoPage car={car}>
      <CarCardContent data={car} cardContentStyle={CarDetailsStyles.carDetailContent} />
      <LoadingIndicator animated style={styles.loading} />
    </CarPhotoPage>
  );
}

const styles = StyleSheet.create({ loading: { minHeight: 240 } });
