import { oneLine } from 'App/base/oneLine';
import { useT } from 'App/base/translations/Translator';
import { initSupportChat } from 'App/context/supportChat';
import { areaOf, carNameOf, daysAndHoursOf } from 'App/domain/booking/bookingTexts';
import { contactOf } from 'App/domain/booking/contact';
import { pendingOf } from 'App/domain/inspection/inspections';
import { openRoute } from 'App/navigation/openRoute';
import { logEvent } from 'App/services/analytics';
import type { Booking } from 'App/services/records';
import { Button } from 'App/ui/buttons/Button';
import { Tappable } from 'App/ui/buttons/Tappable';
import { Card } from 'App/ui/lists/Card';
import { ErrorAlert } from 'App/ui/pages/Alerts';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useEffect } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { BookingHost } from '../booking/BookingHost';
import { CardStyles } from './CardStyles';
import { HandOver } from './HandOver';
import { loadInspections } from './loadInspections';
import { inspectionNote, nextInspection } from './trip';

/** All that a guest needs on the day: the car, its host, the places, and the next inspection. */
export function ActiveBookingCard({ item }: { item: Booking }) {
  const open = () => openRoute('RentCarDetailsScreen', { item });
  // With each reading of the bookings anew.
  useEffect(loadInspections, [item]);
  return (
    <Card style={CardStyles.card}>
      {/* Takes the touches beside the card's own buttons; the keyboard and screen readers have the car's. */}
      <Pressable accessible={false} tabIndex={-1} onPress={open} style={CardStyles.body}>
        <TripCar item={item} onPress={open} />
        <BookingHost booking={item} contact={contactOf(item.listing.user)} />
        <HandOver item={item} />
        <InspectionNote item={item} />
        <NextInspection item={item} />
      </Pressable>
    </Card>
  );
}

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
      {carNameOf(item)}
    </AppText>
    <AppText small lighter>
      {areaOf(item.listing)}
    </AppText>
    <AppText caption>{daysAndHoursOf(item)}</AppText>
  </Tappable>
);

function InspectionNote({ item }: { item: Booking }) {
  const t = useT();
  const note = inspectionNote(item);
  const reason = oneLine(item.reason);
  return (
    <ErrorAlert section={note && t(note, { reason })}>
      <AppText caption style={note && styles.issues}>
        <AppText tKey="having_issues" caption />{' '}
        <AppText tKey="contact_us" caption primaryColor underline onPress={() => initSupportChat()} />
      </AppText>
    </ErrorAlert>
  );
}

/** For a guest who has left the code before the host had seen it. */
function CodeButton({ item }: { item: Booking }) {
  const inspection = pendingOf(item);
  if (!inspection) return null;
  const open = () => openRoute('CarInspectionQRCodeScreen', { inspection, bookingId: item.id });
  return <Button title="show_qrcode_btn" small secondary onPress={open} />;
}

function NextInspection({ item }: { item: Booking }) {
  const step = nextInspection(item);
  if (!step) return <CodeButton item={item} />;
  const isReturn = 'isReturn' in step;
  const open = () => {
    if (isReturn) logEvent({ key: 'return_car_started' }, ['leanplum', 'firebase', 'appsflyer']);
    openRoute(step.opens, { item });
  };
  return <Button title={step.title} small secondary={!isReturn} primaryReversed={isReturn} onPress={open} />;
}

const styles = StyleSheet.create({
  car: { gap: 4 },
  photo: { marginBottom: 8, borderRadius: Metrics.borderRadius },
  issues: { marginTop: 6 },
});
