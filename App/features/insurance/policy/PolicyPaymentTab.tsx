import type { InsurancePolicy } from 'App/services/records/insurance';
import { Divider } from 'App/ui/lists/Divider';
import { AppText } from 'App/ui/text/AppText';
import { formatPrice } from 'App/ui/text/formatPrice';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';

interface InvoiceRow {
  slug: string;
  /** Translation keys, or the texts themselves. */
  label?: string;
  caption?: string;
}

const rowsOf = ({ product, coverage }: InsurancePolicy): InvoiceRow[] => [
  { slug: 'insurance-premium', label: product?.name, caption: coverage?.name },
  { slug: 'add-ons', label: 'policy_add_ons' },
  { slug: 'sst', label: 'policy_sst', caption: 'policy_sst_caption' },
  { slug: 'stamp-duty', label: 'policy_stamp_duty', caption: 'policy_stamp_duty_caption' },
  { slug: 'road-tax', label: 'policy_road_tax', caption: 'policy_road_tax_caption' },
];

/** What the member has paid for the policy. */
export function PolicyPaymentTab({ policy }: { policy: InsurancePolicy }) {
  const { lines = [], netAmount } = policy.invoice ?? {};
  return (
    <View style={styles.rows}>
      <AppText tKey="policy_payment_title" accessibilityRole="header" bold dark />
      {rowsOf(policy).map(({ slug, label, caption }) => {
        const line = lines.find((one) => one.slug === slug);
        return (
          line && (
            <View key={slug} style={styles.row}>
              <View style={styles.label}>
                <AppText tKey={label}>{label}</AppText>
                {caption ? (
                  <AppText tKey={caption} caption lighter>
                    {caption}
                  </AppText>
                ) : null}
              </View>
              <AppText>{formatPrice(line.amount, 'myr')}</AppText>
            </View>
          )
        );
      })}
      <Divider />
      <View style={styles.row}>
        <AppText tKey="policy_total" bold dark />
        <AppText bold dark>
          {formatPrice(netAmount, 'myr')}
        </AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: Metrics.section },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: Metrics.section },
  label: { flexShrink: 1, gap: 2 },
});
