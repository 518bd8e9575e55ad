/*
 * Draws a booking as a card whose whole body is one touch target that opens the booking's details,
 * handing the full booking on as `item`. The tag is fixed to "rejected" and isn't read from the
 * booking's status, so the caller decides which bookings get this card. The notice has no press
 * handler of its own: a tap on it opens the details too.
 */
import { BookingStatusTag } from 'App/domain/booking/BookingStatusTag';
import { openRoute } from 'App/navigation/openRoute';
import type { Booking } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { Card } from 'App/ui/lists/Card';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { StyleSheet, View } from 'react-native';
import { CarHost } from '../CarHost';
import { CardCar } from './CardCar';
import { CardStyles } from './CardStyles';

/** The host has turned the booking down, and the guest has yet to say where the money goes. */
export const RefundBookingCard = ({ item }: { item: Booking }) => (
  <Card style={[CardStyles.card, styles.card]}>
    <Tappable onPress={() => openRoute('RentBookingDetailsScreen', { item })} style={CardStyles.body}>
      <BookingStatusTag status="rejected" />
      <CardCar item={item} />
      <CarHost item={item} />
      <View style={styles.notice}>
        <PictureView picture={Images.warningRed} />
        <AppText tKey="rent_refund_notice" caption shrink />
      </View>
    </Tappable>
  </Card>
);

/**
 * `card` stands after `CardStyles.card` in the style array, so its background wins over one set
 * there.
 */
const styles = StyleSheet.create({
  card: { backgroundColor: Colors.highlightCritical },
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    padding: 10,
    borderRadius: 8,
    backgroundColor: Colors.snow,
  },
});
