/*
 * Lets the guest choose one insurance package for the trip, priced as a share of the trip's price.
 * The packages are loaded here, while the choice itself is kept by the parent and comes back as
 * `selectedPackage`. "No insurance" is put in front of whatever is loaded. When loading has ended
 * and the parent still holds a plain string, that entry is reported as the choice, so the parent
 * gets a real package without a press.
 */
import { useT } from 'App/base/translations/Translator';
import { useFreshlyLoaded } from 'App/requests/useLoaded';
import { api } from 'App/services/api';
import type { InsurancePackage } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { RadioGroup } from 'App/ui/forms/RadioGroup';
import { SelectionCircle } from 'App/ui/forms/SelectionCircle';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { formatPrice } from 'App/ui/text/formatPrice';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ExplanationSheet } from '../ExplanationSheet';
import type { Protection } from '../params';

/**
 * Has the shape of a loaded package, so the list, the price and the explanation need no special
 * case. The slug is also the stem of its translation keys, 'basic-protection_title' and
 * 'basic-protection_details', and must change together with them.
 */
const NO_INSURANCE: InsurancePackage = {
  name: 'No Insurance',
  description: 'Basic Protection',
  slug: 'basic-protection',
  serviceCharge: 0,
};

/** `serviceCharge` is a percentage of the trip's price. */
const packagePrice = ({ serviceCharge }: InsurancePackage, tripPrice: number) =>
  Math.round((serviceCharge * tripPrice) / 100);

interface InsurancePackagePickerProps {
  tripPrice: number;
  currency: string;
  /**
   * A string means that no package object has been chosen yet.
   */
  selectedPackage: Protection | InsurancePackage;
  onSelectPackage: (choice: InsurancePackage) => void;
}

/** Indonesia: how damage is covered. When no packages come, "no insurance" is the only choice. */
export function InsurancePackagePicker(props: InsurancePackagePickerProps) {
  const { tripPrice, currency, selectedPackage, onSelectPackage } = props;
  const { data, isLoading } = useFreshlyLoaded(api.getSCDWPackages);
  // `data` is undefined until an answer is there, which leaves just the first entry.
  const packages = [NO_INSURANCE, ...(data?.data ?? [])];
  // Packages are compared by slug, not by identity, because a fresh load brings new objects for
  // the same packages.
  const chosen = typeof selectedPackage === 'string' ? NO_INSURANCE.slug : selectedPackage.slug;

  // Runs on mount and when `isLoading` changes, not when the parent passes a new callback. A
  // package object chosen before, for example on an earlier visit, is left as it is.
  useEffect(() => {
    if (!isLoading && typeof selectedPackage === 'string') onSelectPackage(NO_INSURANCE);
  }, [isLoading]);
  // The rows stay hidden until loading has ended, so nobody can choose from an incomplete list. A
  // `serviceCharge` of 15 on a trip of 250000 shows 37500, rounded to a whole number; "no
  // insurance" shows 0.
  return (
    <View style={styles.block}>
      <Heading packages={packages} />
      {isLoading && <LoadingIndicator type="small" />}
      <RadioGroup style={styles.rows}>
        {!isLoading &&
          packages.map((offer) => (
            <Tappable
              key={offer.slug}
              accessibilityRole="radio"
              aria-checked={offer.slug === chosen}
              onPress={() => onSelectPackage(offer)}
              style={styles.row}
            >
              <SelectionCircle isChosen={offer.slug === chosen} />
              <AppText tKey={`${offer.slug}_title`} numberOfLines={1} style={styles.name}>
                {offer.name}
              </AppText>
              <AppText bold>{`+${formatPrice(packagePrice(offer, tripPrice), currency)}`}</AppText>
            </Tappable>
          ))}
      </RadioGroup>
    </View>
  );
}

/**
 * Explains the packages it is given, in the order of the list. While they are loading, the sheet
 * has only "no insurance" to explain.
 */
function Heading({ packages }: { packages: readonly InsurancePackage[] }) {
  const t = useT();
  const [isExplained, setExplained] = useState(false);

  return (
    <View style={styles.heading}>
      <AppText tKey="insurance_packages" accessibilityRole="header" bold dark />
      <Tappable
        reach={12}
        accessibilityLabel={t('more_information_label')}
        onPress={() => setExplained(true)}
      >
        <PictureView picture={Images.hint} />
      </Tappable>
      <ExplanationSheet visible={isExplained} hide={() => setExplained(false)}>
        {packages.map(({ slug, name }) => (
          <View key={slug} style={styles.text}>
            <AppText tKey={`${slug}_title`} bold dark>
              {name}
            </AppText>
            <AppText tKey={`${slug}_details`} caption lh={18}>
              {name}
            </AppText>
          </View>
        ))}
      </ExplanationSheet>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: Metrics.section, padding: Metrics.section },
  heading: { flexDirection: 'row', alignItems: 'center', gap: Metrics.halfSection },
  rows: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: Metrics.halfSection, minHeight: 44 },
  name: { flex: 1 },
  text: { gap: 4, paddingBottom: Metrics.section },
});
