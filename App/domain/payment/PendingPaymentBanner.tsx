import { openRoute } from 'App/navigation/openRoute';
import { Button } from 'App/ui/buttons/Button';
import { Card } from 'App/ui/lists/Card';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { useColumnWidth } from 'App/ui/theme/scale';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { paymentPage } from './pendingPayment';
import { usePendingPayment } from './usePendingPayment';

interface PendingPaymentBannerProps {
  style?: StyleProp<ViewStyle>;
  /** Stands here while no payment is open. */
  otherwise?: ReactNode;
}

/** Leads back to a payment that was begun and not finished. */
export function PendingPaymentBanner({ style, otherwise = null }: PendingPaymentBannerProps) {
  const width = useColumnWidth() * 0.85;
  const payment = usePendingPayment();
  if (!payment) return otherwise;
  const { brand, name } = payment.detail.booking?.listing?.model ?? {};
  const page = paymentPage(payment);
  return (
    <Card style={[styles.card, { width }, style]}>
      <PictureView picture={Images.pendingPayment} size={60} />
      <View style={styles.content}>
        <View style={styles.texts}>
          <AppText tKey="pending_payment_booking" caption bold />
          <AppText caption bold primaryColor>
            {payment.isChauffeur ? 'Wheelmate' : [brand?.name, name].filter(Boolean).join(' ')}
          </AppText>
          <AppText tKey="pending_payment_state" caption bold />
        </View>
        {page && (
          <Button
            xsmall
            primaryReversed
            title="complete_payment_btn"
            onPress={() => openRoute(page.route, { ...page.params })}
            buttonStyles={styles.button}
          />
        )}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: scale(12), padding: scale(12) },
  content: { flex: 1, gap: Metrics.halfSection },
  texts: { flex: 1, gap: 2 },
  button: { alignSelf: 'flex-start', paddingHorizontal: Metrics.section },
});
