/*
 * Shows the facts of one policy from top to bottom: its period, the product with its coverage, the
 * insured car, and how to reach the insurer. The first three come from the policy, while the phone
 * number and email address come from the app's settings and are thus the same for all policies.
 */
import { settings } from 'App/base/settings';
import { dayText } from 'App/base/time';
import { contactOf } from 'App/domain/booking/otherApps';
import type { InsurancePolicy } from 'App/services/records/insurance';
import { Button } from 'App/ui/buttons/Button';
import { TitledSection } from 'App/ui/lists/TitledSection';
import { AppText } from 'App/ui/text/AppText';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { InsuranceProductCard } from '../InsuranceProductCard';
import { InsuredCarDetails } from '../InsuredCarDetails';

/** For how long a policy holds, what it covers, and whom to call. */
export function PolicyInfoTab({ policy }: { policy: InsurancePolicy }) {
  // Without a `product` its card is left out, and with it the coverage, the sum insured and the
  // cover note. `map` also passes the index on, so a second parameter of `dayText` would get 0 and
  // 1 here.
  const { startAt, endAt, product, coverage, sumInsured, coverNoteUrl, car } = policy;
  return (
    <View style={styles.sections}>
      <TitledSection title="insurance_period">
        <AppText>{[startAt, endAt].map(dayText).join(' - ')}</AppText>
      </TitledSection>
      {product && (
        <InsuranceProductCard
          item={product}
          selectedCoverage={coverage}
          sumInsured={sumInsured}
          coverNote={coverNoteUrl}
        />
      )}
      <InsuredCarDetails car={car} />
      <InsurerContacts />
    </View>
  );
}

/**
 * The number that is shown and the one that the button calls are the same setting. If `contactOf`
 * returns nothing, the button has no `onPress`.
 */
const InsurerContacts = () => (
  <TitledSection title="policy_insurer">
    <AppText tKey="policy_insurer_contact" caption lighter />
    <AppText>{settings.INSURER_PHONE}</AppText>
    <AppText>{settings.INSURER_EMAIL}</AppText>
    <View style={styles.row}>
      <AppText tKey="policy_breakdown" shrink />
      <Button
        small
        primaryReversed
        title="policy_contact_now"
        onPress={contactOf({ phoneNumber: settings.INSURER_PHONE })?.onCall}
        buttonStyles={styles.call}
      />
    </View>
  </TitledSection>
);

const styles = StyleSheet.create({
  sections: { gap: Metrics.doubleSection },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Metrics.section },
  call: { paddingHorizontal: Metrics.section },
});
