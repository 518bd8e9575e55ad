/*
 * Lists what a host earns from longer stays, one row for each pricing policy. The outer component
 * lays out the rows and fades them when the discounts aren't offered; each row gets its figures
 * from earningsOf and only formats them.
 */
import { useT } from 'App/base/translations/Translator';
import type { PricingPolicy } from 'App/services/records';
import { AppText } from 'App/ui/text/AppText';
import { formatPrice } from 'App/ui/text/formatPrice';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { earningsOf } from './price';

interface DiscountRowsProps {
  /**
   * No two policies may share a duration, as it is the React key of the row.
   */
  policies: readonly PricingPolicy[];
  basePrice: number;
  currency: string;
  /** What the host gets of the rent, in per cent. */
  share: number;
  /** Whether the host offers these discounts. */
  areOffered: boolean;
}

/** What the host earns when guests stay for a week or a month. */
export const DiscountRows = ({ policies, areOffered, ...car }: DiscountRowsProps) => (
  <View style={[styles.rows, !areOffered && styles.faint]}>
    {policies.map((policy) => (
      <DiscountRow key={policy.duration} policy={policy} {...car} />
    ))}
  </View>
);

/**
 * These values reach the rows through the rest spread `car`, the same for each policy.
 */
interface DiscountRowProps extends Pick<DiscountRowsProps, 'basePrice' | 'currency' | 'share'> {
  policy: PricingPolicy;
}

function DiscountRow({ policy, basePrice, currency, share }: DiscountRowProps) {
  const t = useT();
  // `discount` is a whole percentage, not a fraction, since only a sign is added: 10 reads "10%".
  // `unit` is a translation key and names the period behind the slash of the larger amount.
  const { perDay, perPeriod, discount, unit } = earningsOf(policy, basePrice, share);
  return (
    <View style={styles.row}>
      <View style={styles.left}>
        <AppText tKey="guest_booking_duration" value={{ value: policy.duration }} caption bold />
        <AppText tKey="commission_off" value={{ value: `${discount}%` }} caption lighter />
      </View>
      <View style={styles.right}>
        <AppText tKey="you_will_earn" caption bold alignRight />
        <AppText bold primaryColor alignRight>{`${formatPrice(perPeriod, currency)}/${t(unit)}`}</AppText>
        <AppText small primaryColor alignRight>{`${formatPrice(perDay, currency)}/${t('day_text')}`}</AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: Metrics.section },
  faint: { opacity: 0.4 },
  row: { flexDirection: 'row', gap: Metrics.halfSection },
  left: { flex: 2, gap: 4 },
  right: { flex: 3, gap: 4 },
});
