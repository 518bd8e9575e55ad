/*
 * Shows how far a car may be driven and the charge beyond that, as fixed figures for each country
 * and not as values read from the listing. The car's pricing serves only to find the country,
 * which then picks both the figures put into the sentence and the page that the hint icon opens.
 */
import { useT } from 'App/base/translations/Translator';
import { WEB_LINKS } from 'App/context/country';
import { openAddress } from 'App/platform/address';
import type { Listing } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { countryOf } from './countryOf';

/**
 * The amounts are finished text and pass through no price formatting, so currency sign and
 * separators have to be right here.
 */
const MILEAGE = {
  MY: { link: WEB_LINKS.Faq, value: { mileage: '200km', value: 'RM0.50' } },
  ID: { link: WEB_LINKS.FaqID, value: { mileage: '400km', value: 'Rp1.500' } },
};

/** How far the car may be driven, and what each further kilometre costs. */
export function CarMileage({ car }: { car: Pick<Listing, 'pricing'> }) {
  const t = useT();
  // The country has to be a key of MILEAGE, or destructuring throws. For MY this gives 200km and
  // RM0.50.
  const { link, value } = MILEAGE[countryOf(car.pricing)];
  return (
    <View style={styles.section}>
      <View style={styles.title}>
        <AppText tKey="car_detail_mileage_title" accessibilityRole="header" bold title dark />
        <Tappable
          reach={12}
          accessibilityRole="link"
          accessibilityLabel={t('more_information_label')}
          onPress={() => openAddress(link).catch(console.warn)}
        >
          <PictureView picture={Images.hint} size={20} />
        </Tappable>
      </View>
      <AppText tKey="car_detail_mileage_excess_usage_details" value={value} />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: Metrics.halfSection },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
