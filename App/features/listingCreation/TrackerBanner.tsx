/*
 * Supplies the two parts that the tracker pages share: a banner picture with a back button laid
 * over it, and the text on what trackers do and cost. The amount shown comes from `DEPOSIT`, the
 * same constant that the order's total is reckoned with.
 */
import { useT } from 'App/base/translations/Translator';
import { Tappable } from 'App/ui/buttons/Tappable';
import { useGoBack } from 'App/ui/pages/useGoBack';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useColumnWidth } from 'App/ui/theme/scale';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DEPOSIT } from './deposit';
import { HowTrackingWorks } from './HowTrackingWorks';

/** The picture at the top of the pages about trackers, with the way back on it. */
export function TrackerBanner() {
  const t = useT();
  const { top } = useSafeAreaInsets();
  // The picture is half as high as wide, plus the top inset it extends under: a width of 400 and
  // an inset of 50 give 250.
  const width = useColumnWidth();
  // May be without a value, and then no button is drawn.
  const goBack = useGoBack();
  return (
    <View>
      <PictureView picture={Images.gpsTrackerBanner} width={width} height={width / 2 + top} fit="cover" />
      {goBack && (
        <Tappable
          accessibilityLabel={t('back_label')}
          reach={12}
          onPress={goBack}
          style={[styles.back, { top: top + Metrics.section }]}
        >
          <PictureView picture={Images.leftArrowWhite} />
        </Tappable>
      )}
    </View>
  );
}

/** What a tracker is, and what it costs. */
export const AboutTrackers = () => (
  <View style={styles.about}>
    <AppText tKey="your_car_can_be_located" lh={21} />
    <AppText tKey="refundable_deposit_applicable" value={{ value: `RM${DEPOSIT}` }} bold lh={21} />
    <HowTrackingWorks />
  </View>
);

const styles = StyleSheet.create({
  back: { position: 'absolute', left: Metrics.section },
  about: { gap: Metrics.halfSection },
});
