/*
 * Sets the car's name, area and booked days beside its picture, for the cards that show a booking
 * in brief. It also exports the margins and padding that `BookingCard` and `ActiveBookingCard`
 * share, so a change there moves each of those cards.
 */
import { areaOf, brandAndModelOf, daysOf } from 'App/domain/booking/bookingTexts';
import type { Booking } from 'App/services/records';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';

/** The booked car, where it is, and the days of the booking. */
export const CardCar = ({ item }: { item: Booking }) => (
  <View style={styles.row}>
    <View style={styles.texts}>
      <AppText bold dark>
        {brandAndModelOf(item)}
      </AppText>
      <AppText small lighter>
        {areaOf(item.listing)}
      </AppText>
      <AppText small bold>
        {daysOf(item)}
      </AppText>
    </View>
    <PictureView
      picture={item.listing.featuredMedia}
      fallback={Images.noCarPlaceholder}
      size={Metrics.images.medium}
      fit="cover"
      style={styles.photo}
    />
  </View>
);

/** For all kinds of booking cards. */
export const CardStyles = StyleSheet.create({
  card: { marginVertical: Metrics.halfSection },
  body: { gap: 12, padding: Metrics.section },
});

/**
 * The texts take the width that the picture leaves, so a long name wraps instead of pushing the
 * picture out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: Metrics.section },
  texts: { flex: 1, gap: 4 },
  photo: { borderRadius: 4 },
});
