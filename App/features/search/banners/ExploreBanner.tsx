import { PendingPaymentBanner } from 'App/domain/payment/PendingPaymentBanner';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet } from 'react-native';
import { PendingBanner } from './PendingBanner';
import { VersionBanner } from './VersionBanner';

/** At most one: money first, then people who wait, then news. */
export function ExploreBanner() {
  return (
    <PendingPaymentBanner
      style={styles.payment}
      otherwise={<PendingBanner otherwise={<VersionBanner />} />}
    />
  );
}

const styles = StyleSheet.create({
  payment: { width: 'auto', marginHorizontal: Metrics.section, marginBottom: Metrics.section },
});
