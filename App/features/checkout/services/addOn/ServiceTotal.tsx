/*
 * Shows what the chosen service costs, or a text in place of the sum when it can't be told. The
 * order of the checks matters: a price that failed to load comes first, then a service still
 * without any price, and the sum is worked out last.
 */
import { Tappable } from 'App/ui/buttons/Tappable';
import { AppText } from 'App/ui/text/AppText';
import { formatPrice } from 'App/ui/text/formatPrice';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { serviceTotal } from './addOnRules';
import type { AddOn } from './useAddOn';

interface ServiceTotalProps {
  addOn: AddOn;
  days: number;
  /** Counts as long as there is no address to price the service for. */
  pricedFee?: number;
}

export function ServiceTotal({ addOn, days, pricedFee }: ServiceTotalProps) {
  const { option, policy, driverHours, isPriceMissing } = addOn;
  // Must come before the sum: the policy may then hold a `basePrice` of 0, which would give a
  // total of 0.
  if (isPriceMissing) {
    return (
      <View style={styles.row}>
        <AppText tKey="addon_price_missing" caption shrink />
        <Tappable reach={12} onPress={addOn.askPrice}>
          <AppText tKey="try_again_btn" caption bold underline primaryColor />
        </Tappable>
      </View>
    );
  }
  if (option && !policy && pricedFee === undefined) {
    return <AppText tKey="addon_price_by_address" caption alignRight />;
  }
  // Stands in for the total while there is no policy. Without an option it is 0, even if
  // `pricedFee` is given.
  const unplaced = option ? (pricedFee ?? 0) : 0;
  // For a driver `days` is ignored: 150,000 for 18 hours makes two blocks, so 300,000.
  const total = policy ? serviceTotal(option, policy.basePrice, { days, driverHours }) : unplaced;
  return (
    <View style={styles.row}>
      <AppText tKey="service_total" bold />
      <AppText bold color={Colors.green} style={styles.sum}>
        {formatPrice(total, policy?.currency ?? 'idr')}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: Metrics.halfSection },
  sum: { padding: 6, borderRadius: 4, backgroundColor: Colors.highlightPositive },
});
