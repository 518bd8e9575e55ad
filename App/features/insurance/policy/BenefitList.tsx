/*
 * Shows the benefits of a policy as a grid of cards under a heading. Without a policy the heading
 * stands alone, as the optional chain then yields no cards. The policy's status decides for all
 * cards at once whether they can be pressed, and a press opens the details screen with the whole
 * benefit as its parameters.
 */
import { openRoute } from 'App/navigation/openRoute';
import type { InsurancePolicy, PolicyBenefit } from 'App/services/records/insurance';
import { Tappable } from 'App/ui/buttons/Tappable';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { Shadows } from 'App/ui/theme/shadows';
import { StyleSheet, View } from 'react-native';
import { BenefitBalance, hasBalance } from './BenefitBalance';
import { BenefitIcon } from './BenefitIcon';
import { lookOf } from './benefitCategories';

/** What came with a policy. It can be used as soon as the policy is in force. */
export const BenefitList = ({ policy }: { policy?: InsurancePolicy }) => (
  <View>
    <AppText tKey="benefits_title" accessibilityRole="header" bold title dark />
    <AppText tKey="benefits_subtitle" caption style={styles.subtitle} />
    <View style={styles.grid}>
      {policy?.benefits.map((item) => (
        <BenefitCard key={item.id} item={item} isUsable={policy.status === 'active'} />
      ))}
    </View>
  </View>
);

/**
 * A benefit with a null or empty `name` shows the title of its category instead. The balance is
 * left out where `hasBalance` says no, as for a cash rebate.
 */
function BenefitCard({ item, isUsable }: { item: PolicyBenefit; isUsable: boolean }) {
  const { name, description, category } = item.benefit;
  const { title } = lookOf(category);
  return (
    <Tappable
      disabled={!isUsable}
      onPress={() => openRoute('InsuranceBenefitsDetailsScreen', item)}
      style={styles.card}
    >
      <View style={styles.head}>
        <BenefitIcon category={category} size={32} />
        <AppText tKey={name || title} bold dark shrink />
      </View>
      <AppText caption style={styles.description}>
        {description}
      </AppText>
      {hasBalance(item) && <BenefitBalance item={item} isReversed />}
    </Tappable>
  );
}

/**
 * Two cards of 48% fill 96% of a row, and `space-between` puts the other 4% between them; a third
 * would need 144% and wraps. `flexGrow` on the description pushes the balance to the bottom of the
 * card, so that balances line up in a row of unequal texts.
 */
const styles = StyleSheet.create({
  subtitle: { marginTop: 4, marginBottom: Metrics.section },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: Metrics.section },
  card: {
    width: '48%',
    padding: Metrics.halfSection,
    borderWidth: 1,
    borderColor: Colors.lightGreyLight,
    borderRadius: 8,
    backgroundColor: Colors.snow,
    boxShadow: Shadows.box,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: Metrics.halfSection },
  description: { flexGrow: 1, marginVertical: Metrics.halfSection },
});
