/*
 * Shows the member's policies as a column of cards and leaves the rejected ones out. Each card
 * takes its facts from the policy and ends in one of two ways: the period of cover for an active
 * policy, a warning for the rest. A tap hands the detail screen nothing but the policy's id.
 */
import { dayText } from 'App/base/time';
import { openRoute } from 'App/navigation/openRoute';
import type { InsurancePolicy } from 'App/services/records/insurance';
import { WarningAlert } from 'App/ui/pages/Alerts';
import { AppText } from 'App/ui/text/AppText';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { InsuranceCard } from './InsuranceCard';

/**
 * The filter runs on each render and leaves `items` untouched. An empty list, or one with rejected
 * policies alone, gives an empty view without any message.
 */
export const InsurancePolicyList = ({ items }: { items: readonly InsurancePolicy[] }) => (
  <View style={styles.list}>
    {items
      .filter(({ status }) => status !== 'rejected')
      .map((policy) => (
        <InsurancePolicyCard key={String(policy.id)} policy={policy} />
      ))}
  </View>
);

/**
 * Tests for 'active' alone, so any other status that passes the list's filter gets the warning
 * instead of dates.
 */
function InsurancePolicyCard({ policy }: { policy: InsurancePolicy }) {
  const { id, status, car, product, coverage, sumInsured, startAt, endAt } = policy;
  return (
    <InsuranceCard
      {...{ status, car, product, coverage, sumInsured }}
      plate={car?.regNo}
      onPress={() => openRoute('InsurancePolicyDetailScreen', { id })}
    >
      {status === 'active' ? (
        <View style={styles.period}>
          <AppText tKey="insurance_period" caption light />
          <AppText bold>{`${dayText(startAt)} - ${dayText(endAt)}`}</AppText>
        </View>
      ) : (
        <WarningAlert section="insurance_not_active" />
      )}
    </InsuranceCard>
  );
}

const styles = StyleSheet.create({ list: { gap: Metrics.section }, period: { gap: 4 } });
