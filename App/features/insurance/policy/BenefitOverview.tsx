/*
 * Shows the balance of a benefit, where it has one that can be counted, and below it the titled
 * paragraphs that `lookOf` gives for its category. The paragraphs depend on the category alone, so
 * two benefits of the same category read the same.
 */
import type { PolicyBenefit } from 'App/services/records/insurance';
import { AppText } from 'App/ui/text/AppText';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { BenefitBalance, hasBalance } from './BenefitBalance';
import { lookOf } from './benefitCategories';

/** What a benefit is, and how to get it. */
export const BenefitOverview = ({ item }: { item: PolicyBenefit }) => (
  <View style={styles.rows}>
    {hasBalance(item) && <BenefitBalance item={item} />}
    {lookOf(item.benefit.category).overviewDescription.map(({ title, description }) => (
      <View key={title} style={styles.row}>
        <AppText tKey={title} bold dark />
        <AppText tKey={description} lh={20} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({ rows: { gap: Metrics.section }, row: { gap: 4 } });
