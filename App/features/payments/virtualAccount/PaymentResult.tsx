/*
 * Covers the page with the outcome of a payment, as a picture with a title and a description. It
 * is driven by `status` alone: null hides it, and it has no way to close itself, so the parent
 * must set the status back to null.
 */
import type { PaymentIntent } from 'App/services/records';
import { GradientView } from 'App/ui/pages/GradientView';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { Modal } from 'App/ui/windows/Modal';
import { StatusBar } from 'expo-status-bar';
import { StyleSheet, View } from 'react-native';

/** Lies over the whole page for a moment. */
export function PaymentResult({ status }: { status: PaymentIntent['status'] | null }) {
  // Every status but 'succeeded' gets the failure texts, 'pending' included, so pass a status only
  // once the payment is settled. Null lands there too, but then the window is hidden.
  const [text, picture] =
    status === 'succeeded'
      ? ['virtual_account_payment_success', Images.paymentSuccess]
      : ['virtual_account_payment_fail', Images.paymentFail];
  // The description's key is built from the title's, so both keys must exist in the translations.
  return (
    <Modal visible={status !== null} panelStyle={styles.panel}>
      <GradientView style={styles.page}>
        <StatusBar style="dark" />
        <PictureView picture={picture} size={220} />
        <View accessibilityRole="alert" style={styles.texts}>
          <AppText tKey={text} accessibilityRole="header" bold display white centered />
          <AppText tKey={`${text}_description`} white centered lh={20} />
        </View>
      </GradientView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1 },
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Metrics.doubleSection,
    padding: Metrics.doubleSection,
  },
  texts: { gap: Metrics.section },
});
