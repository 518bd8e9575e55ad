/*
 * Shows a card while a begun payment is still open, and settles the stored record once it is over.
 * The hook reads the record from the device, asks the service how it stands, and keeps the answer
 * as state for the card. A payment that has succeeded is reported and announced here, because the
 * guest may have left the page where they paid.
 */
import { openRoute } from 'App/navigation/openRoute';
import { useIsHere } from 'App/requests/useIsHere';
import { useKeepFresh } from 'App/requests/useKeepFresh';
import { api } from 'App/services/api';
import { Button } from 'App/ui/buttons/Button';
import { Card } from 'App/ui/lists/Card';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { useColumnWidth } from 'App/ui/theme/scale';
import { type ReactNode, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ActivePaymentIntent } from './ActivePaymentIntent';
import { reportPaid } from './AnalyticUtils';
import { announceBooking } from './announceBooking';
import { type PaymentState, paymentPage, readPayment } from './pendingPayment';
import { standingOf } from './standing';

/** Milliseconds. */
const CHECK_INTERVAL = 30_000;

/** The payment that the member has begun and not finished. Reads how it stands while the screen is in view. */
function usePendingPayment(): PaymentState | null {
  const [open, setOpen] = useState<PaymentState | null>(null);
  const isHere = useIsHere();
  const check = async () => {
    const stored = await ActivePaymentIntent.get();
    // Null has two meanings: with nothing stored the banner goes, with a stored payment the
    // service gave no answer.
    const state = stored && (await readPayment(api, stored));
    // When the service doesn't answer, the banner stays as it is.
    if (!isHere() || (stored && !state)) return;
    // Any standing but open hides the banner, so a failed payment disappears without a message
    // from here.
    const isOver = state && standingOf(state.detail.status) !== 'open';
    setOpen(isOver ? null : state);
    if (!isOver) return;
    if (state.detail.status === 'succeeded') {
      reportPaid(state.detail, state.kind);
      if (state.detail.booking) announceBooking(state.detail.booking);
    }
    // Comes last: the next check then finds nothing stored, and doesn't report the same payment
    // again. A check that ended early, above, leaves the record for a later one.
    await ActivePaymentIntent.remove();
  };
  const checkNow = useKeepFresh(check, { onVisit: check, every: CHECK_INTERVAL });
  // `set` stores first and calls listeners afterwards, so this check already reads the new
  // payment. The effect hands back the function that ends the subscription.
  useEffect(() => ActivePaymentIntent.onStored(checkNow), [checkNow]);
  return open;
}

interface PendingPaymentBannerProps {
  style?: StyleProp<ViewStyle>;
  /** Shown while no payment is open. */
  otherwise?: ReactNode;
}

/** Says that a payment is not finished, and leads back to it. */
export function PendingPaymentBanner({ style, otherwise = null }: PendingPaymentBannerProps) {
  const width = useColumnWidth() * 0.85;
  const payment = usePendingPayment();
  if (!payment) return otherwise;
  const { brand, name } = payment.detail.booking?.listing?.model ?? {};
  // Without a page to lead to, the card shows its texts but no button.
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
