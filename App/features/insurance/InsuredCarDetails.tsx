/*
 * Lays out facts about a car as pairs of label and value, two to a row. InsuredCarDetails picks
 * the fields out of the record and hands them to Facts, which takes other lists of such pairs as
 * well. Without a car the labels still appear, with dashes for values.
 */
import type { TextKey } from 'App/base/translations/en';
import type { InsuredCar } from 'App/services/records/insurance';
import { AppText } from 'App/ui/text/AppText';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { Plate } from './InsuranceCard';

/** The label is a translation key. */
type Fact = readonly [label: TextKey, value: string | undefined];

/**
 * The label is also the React key, so it must not occur twice in one list. An undefined or empty
 * value shows as a dash.
 */
export const Facts = ({ facts }: { facts: readonly Fact[] }) => (
  <View style={styles.facts}>
    {facts.map(([label, value]) => (
      <View key={label} style={styles.fact}>
        <AppText tKey={label} caption light />
        <AppText bold>{value || '-'}</AppText>
      </View>
    ))}
  </View>
);

export const InsuredCarDetails = ({ car }: { car: InsuredCar | undefined }) => (
  <View style={styles.rows}>
    <View style={styles.title}>
      <AppText tKey="insurance_car_title" accessibilityRole="header" bold title dark />
      <Plate>{car?.regNo}</Plate>
    </View>
    <Facts
      facts={[
        ['insurance_brand', car?.brand],
        ['insurance_year', car?.year],
        ['insurance_model', car?.model],
        ['insurance_engine', car?.engineCc ?? car?.engineCC],
        // Insurers don't know it.
        ['insurance_transmission', undefined],
        ['insurance_variant', car?.variant],
        ['insurance_engine_no', car?.engineNo],
        ['insurance_chassis_no', car?.chasisNo],
      ]}
    />
  </View>
);

/**
 * Two facts of 50% fill a row, so eight make four rows. The space between the columns is padding
 * inside each fact: a column gap would take the pair over 100% and wrap the second one.
 */
const styles = StyleSheet.create({
  rows: { gap: Metrics.section },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  facts: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12 },
  fact: { width: '50%', gap: 2, paddingRight: Metrics.halfSection },
});
