/*
 * Shows the car of a booking as a row, with its name, second address line and small offer icons on
 * the left and its photo on the right. Everything is read from the one listing passed in, and no
 * state is kept. The icons come from a table of listing fields, and the photo is given a
 * placeholder as its fallback.
 */
import { carName } from 'App/domain/car/carCard';
import type { Listing } from 'App/services/records';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';

/**
 * Pairs a listing field with its icon; an icon is drawn, in this order, when the field is truthy.
 * `as const` keeps the names literal, so `car[offer]` type-checks against Listing.
 */
const OFFERS = [
  ['isInstant', Images.instant],
  ['allowDelivery', Images.delivery],
  ['allowDriver', Images.withDriver],
  ['korviShield', Images.superProtection],
] as const;

export const CarSummary = ({ car }: { car: Listing }) => (
  <View style={styles.row}>
    <View style={styles.texts}>
      <AppText bold dark>
        {carName(car)}
      </AppText>
      <AppText caption light>
        {car.location.addressLine2}
      </AppText>
      <View style={styles.offers}>
        {OFFERS.map(([offer, icon]) => car[offer] && <PictureView key={offer} picture={icon} size={18} />)}
      </View>
    </View>
    <PictureView
      picture={car.featuredMedia}
      fallback={Images.noCarPlaceholder}
      width={120}
      height={80}
      fit="cover"
      style={styles.photo}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Metrics.section },
  texts: { flex: 1, gap: 4 },
  offers: { flexDirection: 'row', gap: Metrics.halfSection, marginTop: 4 },
  photo: { borderRadius: Metrics.borderRadius },
});
