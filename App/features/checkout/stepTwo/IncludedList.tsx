/*
 * Shows what a booking's price covers and what it leaves out, as two groups of rows under icon
 * headings. includedRows derives the first group from the quote, the country and the guest's
 * choices, while the second is a constant. Rows are plain data with translation keys, and their
 * `slug` decides which component draws the values. Conditions may leave false or empty entries in
 * the lists, and Group drops them before drawing.
 */
import type { Values } from 'App/base/translations/catalogue';
import type { TextKey } from 'App/base/translations/en';
import { countryOf } from 'App/domain/car/countryOf';
import type { Address, CountryCode, Quote } from 'App/services/records';
import { Divider } from 'App/ui/lists/Divider';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import type { Picture } from 'App/ui/theme/images/picture';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import type { CheckoutParams } from '../params';

/**
 * `titleValue` reaches the title's text under the name `value`, so the translation has to use that
 * placeholder.
 */
interface RowTitle {
  title?: TextKey;
  titleValue?: string | number;
  /** Values for the title's text, beside `titleValue`. */
  additionalData?: Values;
}

/**
 * `slug` tells the two row types apart: checking it narrows `values` to the right shape. It is
 * also the React key, so a group may hold each slug just once.
 */
interface TextsRow extends RowTitle {
  slug: 'insurance' | 'mileage' | 'petrol';
  values?: { name?: TextKey; value?: string | number; description?: TextKey } | null;
}

interface ServicesRow extends RowTitle {
  slug: 'additional_services';
  values?: { delivery?: Address; pickup?: Address } | null;
}

type IncludedRow = TextsRow | ServicesRow;

/** Rows without `values` are not shown. */
type Rows = readonly (IncludedRow | false | null | undefined)[];

/** Kilometres, and the price of each further one. */
const MILEAGE = {
  ID: { aDay: 400, excess: 'Rp1.500' },
  MY: { aDay: 200, excess: 'RM0.50' },
} as const;

/**
 * Builds the rows in the order they are shown. Outside Indonesia there can be three of them:
 * transport, insurance and mileage. In Indonesia only mileage remains, and the other two entries
 * are false.
 */
export function includedRows(
  { days = 0, currency }: Pick<Quote, 'days' | 'currency'>,
  country: CountryCode,
  { selectedCdw, delivery, pickup }: Pick<CheckoutParams, 'selectedCdw' | 'delivery' | 'pickup'>,
): (IncludedRow | false)[] {
  // True for every country other than ID, not just for MY.
  const isMalaysia = country !== 'ID';
  // The allowance follows the quote's currency, whereas the rows above it follow `country`.
  const { aDay, excess } = MILEAGE[countryOf({ currency })];
  // For a quote of 3 days at 200 km a day the mileage title gets 200 * 3 = 600, and its `mileage`
  // text is "200km". Without `days` the title gets 0. Boolean() turns a missing delivery and
  // pickup into false, the only non-row value the return type admits.
  return [
    isMalaysia &&
      Boolean(delivery || pickup) && {
        slug: 'additional_services',
        title: 'additional_services',
        values: { delivery, pickup },
      },
    isMalaysia && {
      slug: 'insurance',
      title: 'insurance_package_title',
      values: { name: selectedCdw === 'super' ? 'scdw_title' : 'basic_cover' },
    },
    {
      slug: 'mileage',
      title: 'checkout_mileage_limit',
      titleValue: aDay * days,
      additionalData: { mileage: `${aDay}km` },
      values: { name: 'checkout_mileage_excess_usage_rate', value: excess },
    },
  ];
}

export const NOT_INCLUDED: IncludedRow[] = [
  { slug: 'petrol', title: 'petrol_title', values: { name: 'checkout_not_included_petrol' } },
];

interface IncludedListProps {
  included: Rows;
  notIncluded: Rows;
}

/** What the price of a booking includes, and what it doesn't. */
export function IncludedList({ included, notIncluded }: IncludedListProps) {
  return (
    <View style={styles.list}>
      <Group icon={Images.tickCircle} heading="whats_included_title" rows={included} />
      <Group icon={Images.crossCircle} heading="what_not_included_title" rows={notIncluded} />
    </View>
  );
}

function Group({ icon, heading, rows }: { icon: Picture; heading: TextKey; rows: Rows }) {
  // Removes false, null and undefined entries as well as rows whose `values` are empty. It has to
  // happen before drawing, because the divider check compares each row with the last one left: a
  // hidden last row would otherwise leave a divider at the end of the group. The cast is needed as
  // the filter does not narrow the type.
  const shown = rows.filter((row) => row !== false && row?.values) as IncludedRow[];
  return (
    <View>
      <View style={styles.heading}>
        <PictureView picture={icon} />
        <AppText tKey={heading} accessibilityRole="header" bold />
      </View>
      {shown.map((row) => (
        <View key={row.slug} style={styles.row}>
          {row.title ? (
            <AppText tKey={row.title} value={{ ...row.additionalData, value: row.titleValue }} bold />
          ) : null}
          {row.slug === 'additional_services' ? <Services {...row.values} /> : <Texts {...row.values} />}
          {row.slug !== 'additional_services' && row !== shown.at(-1) && (
            <Divider customStyle={styles.divider} />
          )}
        </View>
      ))}
    </View>
  );
}

/**
 * Either address may be missing, and then only the other is shown.
 */
const Services = ({ delivery, pickup }: NonNullable<ServicesRow['values']>) => (
  <>
    {delivery && <Place label="deliver_to" name={delivery.name} />}
    {pickup && <Place label="pickup_at" name={pickup.name} />}
  </>
);

const Place = ({ label, name }: { label: TextKey; name?: string }) => (
  <View style={styles.texts}>
    <AppText tKey={label} caption bold light />
    <AppText>{name}</AppText>
  </View>
);

/**
 * `value` fills a placeholder in the text of `name`, so it does not appear when `name` is missing.
 */
const Texts = ({ name, value, description }: NonNullable<TextsRow['values']>) => (
  <View style={styles.texts}>
    {name ? <AppText tKey={name} value={{ value }} caption light /> : null}
    {description ? <AppText tKey={description} caption light /> : null}
  </View>
);

const styles = StyleSheet.create({
  list: { gap: Metrics.section, padding: Metrics.section, backgroundColor: Colors.lightGreyLighter },
  heading: { flexDirection: 'row', alignItems: 'center', gap: Metrics.halfSection },
  row: { marginTop: 12, marginLeft: 24 + Metrics.halfSection },
  texts: { gap: 2, marginTop: 6 },
  divider: { marginTop: 12, borderBottomColor: Colors.dividerDark },
});
