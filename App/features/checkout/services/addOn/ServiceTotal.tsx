import { AppText } from 'App/ui/AppText';
import { formatPrice } from 'App/ui/formatPrice';
import { Tappable } from 'App/ui/Tappable';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { serviceTotal } from './addOnRules';
import type { AddOn } from './useAddOn';

export function ServiceTotal({ addOn, days }: { addOn: AddOn; days: number }) {
  const { option, policy, driverHours, isPriceMissing } = addOn;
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
  if (option && !policy) {
    return <AppText tKey="addon_price_by_address" caption alignRight />;
  }
  const total = serviceTotal(option, policy?.basePrice ?? 0, { days, driverHours });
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
