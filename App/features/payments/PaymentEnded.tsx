import type { KnownKey } from 'App/base/translations/en';
import type { Trip } from 'App/domain/payment/openRequests';
import { periodBetween } from 'App/domain/period/bookingPeriod';
import { openRoute } from 'App/navigation/openRoute';
import { Button } from 'App/ui/buttons/Button';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';

interface PaymentEndedProps<Text extends string> {
  /** Translation key, or the text itself. */
  text: KnownKey<Text>;
  /** What the payment was for. */
  trip: Partial<Trip>;
}

/** In place of a payment that will never arrive: says so, and leads back to the car with the same period. */
export function PaymentEnded<Text extends string>({ text, trip }: PaymentEndedProps<Text>) {
  const { listingUUID: id, requestStartAt, requestEndAt } = trip;
  const openCar = () => {
    openRoute('AppTab');
    openRoute('CarDetailsScreen', { id, ...periodBetween(requestStartAt, requestEndAt) });
  };
  return (
    <View accessibilityRole="alert" style={styles.content}>
      <PictureView picture={Images.paymentFail} size={180} />
      <AppText tKey="payment_ended" accessibilityRole="header" title bold dark centered />
      <AppText tKey={text} centered lh={20} />
      {id ? <Button title="book_again_btn" onPress={openCar} buttonStyles={styles.button} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: Metrics.section },
  button: { alignSelf: 'stretch', marginTop: Metrics.halfSection },
});
