/*
 * Draws the large card that `BookingCard` picks for a trip under way or about to start. One
 * booking feeds all the parts: picture and texts of the car, the host with contact details, the
 * boxes for the places, and the inspection with its button. The card keeps no state of its own.
 */
import { areaOf, brandAndModelOf, daysAndHoursOf } from 'App/domain/booking/bookingTexts';
import { contactOf } from 'App/domain/booking/otherApps';
import { TimesNote } from 'App/domain/car/TimesNote';
import { openRoute } from 'App/navigation/openRoute';
import type { Booking } from 'App/services/records';
import { PressArea } from 'App/ui/buttons/PressArea';
import { Tappable } from 'App/ui/buttons/Tappable';
import { Card } from 'App/ui/lists/Card';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet } from 'react-native';
import { BookingHost } from '../booking/BookingHost';
import { CardStyles } from './CardCar';
import { HandOver } from './HandOver';
import { NextInspection } from './NextInspection';

/** All that a guest needs on the day of the trip: the car, its host, the places, and the next inspection. */
export function ActiveBookingCard({ item }: { item: Booking }) {
  // Shared by the area around the parts and by the car itself, so both lead to the same page. No
  // `history` flag goes along, as this card is used only for current bookings.
  const open = () => openRoute('RentCarDetailsScreen', { item });
  return (
    <Card style={CardStyles.card}>
      {/* Lets a tap anywhere beside the buttons open the booking. Keyboards and screen readers use the car for that. */}
      <PressArea onPress={open} style={CardStyles.body}>
        <TripCar item={item} onPress={open} />
        <BookingHost booking={item} contact={contactOf(item.listing.user)} />
        <HandOver item={item} />
        <NextInspection item={item} />
      </PressArea>
    </Card>
  );
}

/**
 * A separate target inside the larger press area, holding the picture and the texts that name the
 * booking.
 */
const TripCar = ({ item, onPress }: { item: Booking; onPress: () => void }) => (
  <Tappable onPress={onPress} style={styles.car}>
    <PictureView
      picture={item.listing.featuredMedia}
      fallback={Images.noCarPlaceholder}
      width="100%"
      height={180}
      fit="cover"
      style={styles.photo}
    />
    <AppText bold dark subheader>
      {brandAndModelOf(item)}
    </AppText>
    <AppText small lighter>
      {areaOf(item.listing)}
    </AppText>
    <AppText caption>{daysAndHoursOf(item)}</AppText>
    <TimesNote car={item.listing} />
  </Tappable>
);

/**
 * The margin adds to the gap: 12 between the picture and the name below it, but 4 between the
 * lines of text.
 */
const styles = StyleSheet.create({
  car: { gap: 4 },
  photo: { marginBottom: 8, borderRadius: Metrics.borderRadius },
});
