import { Button } from 'App/ui/buttons/Button';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { AppText } from 'App/ui/text/AppText';
import { Metrics } from 'App/ui/theme/Metrics';
import { scale } from 'App/ui/theme/scale';
import { StyleSheet, View } from 'react-native';
import type { StepTwo } from './useStepTwo';

/** Gives way to a spinner while a price or a booking is on its way: neither can be asked for twice. */
export const PayButton = ({ step: { isSending, isPricing, button, press } }: { step: StepTwo }) =>
  isSending || isPricing ? (
    <View style={styles.place} accessibilityLiveRegion="polite">
      <LoadingIndicator type="small" style={styles.spinner} />
      {isSending && <AppText tKey="checkout_sending" caption centered />}
    </View>
  ) : (
    <Button large title={button.title} disabled={button.disabled} onPress={press} />
  );

const styles = StyleSheet.create({
  place: { minHeight: scale(60), justifyContent: 'center', gap: Metrics.halfSection },
  spinner: { flexGrow: 0, flexShrink: 0, flexBasis: 24 },
});
