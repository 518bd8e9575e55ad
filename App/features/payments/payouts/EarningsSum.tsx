/*
 * Shows a host's totals, or a picture and a line of text when there are none. The two views share
 * nothing but the styles, and whoever renders them chooses between them.
 */
import { useCountry } from 'App/context/country';
import type { PayoutSummary } from 'App/services/records';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { formatPrice } from 'App/ui/text/formatPrice';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';

/**
 * The total is priced by the country's code, unlike a single payout, which brings its own
 * currency. The count goes into the translated sentence as `value`.
 */
export function EarningsSum({ totalPayouts, totalEarnings }: PayoutSummary) {
  const { code } = useCountry();
  return (
    <View style={styles.row}>
      <AppText tKey="earnings_completed_bookings" value={{ value: totalPayouts }} shrink />
      <View>
        <AppText tKey="total_earnings" caption alignRight />
        <AppText title bold primaryColor alignRight>
          {formatPrice(totalEarnings, code)}
        </AppText>
      </View>
    </View>
  );
}

/**
 * Takes no summary and checks nothing itself, so show it only once it is known that there are no
 * earnings.
 */
export const NoEarnings = () => (
  <View style={styles.none}>
    <PictureView picture={Images.noEarnings} size={180} />
    <AppText tKey="no_earnings_yet" centered />
  </View>
);

/**
 * The sentence may shrink and the block with the total may not, so a long translation wraps and
 * leaves the sum whole.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Metrics.section },
  none: { alignItems: 'center', gap: Metrics.section, paddingVertical: Metrics.section },
});
