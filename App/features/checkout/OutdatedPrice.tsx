import { Tappable } from 'App/ui/buttons/Tappable';
import { AppText } from 'App/ui/text/AppText';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';

interface OutdatedPriceProps {
  /** What the service said, if it has refused the new price: trying again would not help. */
  refusal: string | undefined;
  onRetry: () => void;
}

/** Says that the total doesn't include the guest's last choice yet, as the new price has not come. */
export const OutdatedPrice = ({ refusal, onRetry }: OutdatedPriceProps) => (
  <View style={styles.row}>
    <AppText tKey={refusal || 'checkout_price_not_updated'} caption error style={styles.text} />
    {!refusal && (
      <Tappable reach={12} onPress={onRetry}>
        <AppText tKey="try_again_btn" caption bold underline primaryColor />
      </Tappable>
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Metrics.section },
  text: { flex: 1 },
});
