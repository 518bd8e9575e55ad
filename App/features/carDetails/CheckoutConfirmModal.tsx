import { useT } from 'App/base/translations/Translator';
import { type BookingPeriod, momentOf } from 'App/domain/period/bookingPeriod';
import { Button } from 'App/ui/buttons/Button';
import { AppText } from 'App/ui/text/AppText';
import { Metrics } from 'App/ui/theme/Metrics';
import { BottomModal } from 'App/ui/windows/BottomModal';
import { StyleSheet, View } from 'react-native';

/** "26h 30m", "48h" or "30m". */
export const lengthText = (minutes: number): string =>
  [
    [Math.floor(minutes / 60), 'h'],
    [minutes % 60, 'm'],
  ]
    .filter(([count]) => count)
    .map((part) => part.join(''))
    .join(' ');

interface CheckoutConfirmModalProps extends Partial<BookingPeriod> {
  visible: boolean;
  hideModal: () => void;
  onConfirmCheckout: () => void;
}

/** Asks the member to check the period before the checkout opens. */
export function CheckoutConfirmModal(props: CheckoutConfirmModalProps) {
  const t = useT();
  const start = momentOf(props.startDate, props.startTime);
  const end = momentOf(props.endDate, props.endTime);
  if (!start || !end) return null;
  const title = t('before_checkout_warning');
  const facts = [
    ['car_detail_booking_details_menu', [start, end].map((day) => day.format("ddd, DD MMM'YY")).join(' - ')],
    ['booking_duration', lengthText(end.diff(start, 'minute'))],
  ] as const;
  return (
    <BottomModal visible={props.visible} hideModal={props.hideModal} accessibilityLabel={title}>
      <View style={styles.content}>
        <AppText accessibilityRole="header" bold title centered>
          {title}
        </AppText>
        {facts.map(([label, fact]) => (
          <AppText key={label}>
            <AppText tKey={label} bold />
            {`: ${fact}`}
          </AppText>
        ))}
        <View style={styles.buttons}>
          <Button title="cancel_btn" small outline onPress={props.hideModal} buttonStyles={styles.button} />
          <Button
            title="filter_done_btn"
            small
            onPress={props.onConfirmCheckout}
            buttonStyles={styles.button}
          />
        </View>
      </View>
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  content: { gap: Metrics.section, padding: Metrics.section },
  buttons: { flexDirection: 'row', gap: Metrics.section },
  button: { flex: 1 },
});
