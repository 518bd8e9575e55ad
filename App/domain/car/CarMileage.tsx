import { useT } from 'App/base/translations/Translator';
import { useCountry, WEB_LINKS } from 'App/context/country';
import { openAddress } from 'App/platform/address';
import { Tappable } from 'App/ui/buttons/Tappable';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';

const MILEAGE = {
  MY: { link: WEB_LINKS.Faq, value: { mileage: '200km', value: 'RM0.50' } },
  ID: { link: WEB_LINKS.FaqID, value: { mileage: '400km', value: 'Rp1,500' } },
};

/** How far cars of the app's country may be driven. */
export function CarMileage() {
  const { code = 'MY' } = useCountry();
  return <MileageSection text="car_detail_mileage_excess_usage_details" {...MILEAGE[code]} />;
}

interface MileageSectionProps {
  /** Translation key. */
  text: string;
  value?: Record<string, string>;
  /** Web page with more about the limit. */
  link: string;
}

/** How far a car may be driven, in the words of `text`. */
export function MileageSection({ text, value, link }: MileageSectionProps) {
  const t = useT();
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
      <AppText tKey={text} value={value} />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: Metrics.halfSection },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
