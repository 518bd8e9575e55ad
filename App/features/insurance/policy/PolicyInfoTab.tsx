import { settings } from 'App/base/settings';
import { local } from 'App/base/time';
import type { TextKey } from 'App/base/translations/en';
import { contactOf } from 'App/domain/booking/otherApps';
import type { InsurancePolicy, InsuredCar } from 'App/services/records/insurance';
import { Button } from 'App/ui/buttons/Button';
import { TitledSection } from 'App/ui/lists/TitledSection';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { InsuranceProductCard } from '../InsuranceProductCard';

/** For how long a policy holds, what it covers, and whom to call. */
export function PolicyInfoTab({ policy }: { policy: InsurancePolicy }) {
  const { startAt, endAt, product, coverage, sumInsured, coverNoteUrl, car = {} } = policy;
  return (
    <View style={styles.sections}>
      <TitledSection title="policy_period">
        <AppText>{[startAt, endAt].map(formatDay).join(' - ')}</AppText>
      </TitledSection>
      {product && (
        <InsuranceProductCard
          item={product}
          selectedCoverage={coverage}
          sumInsured={sumInsured}
          coverNote={coverNoteUrl}
        />
      )}
      <CarDetails car={car} />
      <InsurerContacts />
    </View>
  );
}

const formatDay = (instant: string | undefined) => (instant ? local(instant).format('DD MMM YYYY') : '');

function CarDetails({ car }: { car: InsuredCar }) {
  const rows: [label: TextKey, value: string | undefined][] = [
    ['policy_brand', car.brand],
    ['policy_year', car.year],
    ['policy_model', car.model],
    ['policy_engine', car.engineCC],
    // Insurers don't know it.
    ['policy_transmission', '-'],
    ['policy_variant', car.variant],
    ['policy_engine_no', car.engineNo],
    ['policy_chassis_no', car.chasisNo],
  ];
  return (
    <View>
      <View style={styles.row}>
        <AppText tKey="policy_car" accessibilityRole="header" bold title dark />
        {car.regNo ? (
          <AppText caption bold style={styles.plate}>
            {car.regNo}
          </AppText>
        ) : null}
      </View>
      <View style={styles.grid}>
        {rows.map(([label, value]) => (
          <View key={label} style={styles.cell}>
            <AppText tKey={label} caption lighter />
            <AppText>{value || '-'}</AppText>
          </View>
        ))}
      </View>
    </View>
  );
}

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
  plate: {
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: Colors.grey,
    borderRadius: 4,
  },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: Metrics.section, marginTop: Metrics.section },
  cell: { width: '50%', gap: 2, paddingRight: Metrics.halfSection },
  call: { paddingHorizontal: Metrics.section },
});
