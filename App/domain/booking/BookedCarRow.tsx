import { carName } from 'App/domain/car/carCard';
import { FeatureIcons } from 'App/domain/car/FeatureChips';
import type { Listing } from 'App/services/records';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { formatPrice } from 'App/ui/text/formatPrice';
import { Images } from 'App/ui/theme/images';
import { StyleSheet, View } from 'react-native';
import { areaOf } from './bookingTexts';

/** The booked car, with its place, price and photo. */
export function BookedCarRow({ car }: { car: Listing }) {
  const { pricing, featuredMedia } = car;
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <AppText bold dark>
          {carName(car)}
        </AppText>
        <AppText small lighter>
          {areaOf(car)}
        </AppText>
        <View style={styles.price}>
          <AppText
            tKey="price_a_day"
            value={{ value: formatPrice(pricing.basePrice, pricing.currency) }}
            caption
            bold
          />
          <FeatureIcons car={car} />
        </View>
      </View>
      <PictureView
        picture={featuredMedia}
        fallback={Images.noCarPlaceholder}
        size={48}
        fit="cover"
        style={styles.photo}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  texts: { flex: 1, gap: 4 },
  price: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  photo: { borderRadius: 4 },
});
