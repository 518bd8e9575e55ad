/*
 * Shows a fixed banner for a seasonal offer if the settings switch it on, the country is MY and
 * the price has no reduction yet. The switch is read at mount, but country and price are checked
 * on each render, so the banner can still go away when a reduction is applied.
 */
import type { BookingPrice, CountryCode } from 'App/services/records';
import { useAppSelector } from 'App/state';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

interface SeasonalBundleBannerProps {
  /**
   * Missing pricing counts as no reduction, so the banner doesn't wait for a price.
   */
  pricing?: Pick<BookingPrice, 'bookingPromo' | 'pricingPolicy'> | null;
  countryCode: CountryCode;
}

/** Offers the Christmas bundle, which isn't given on top of another reduction. */
export function SeasonalBundleBanner({ pricing, countryCode }: SeasonalBundleBannerProps) {
  // Undefined while the settings have no list, which counts as switched off.
  const toggles = useAppSelector(({ setting }) => setting.list?.specialToggles);
  // Read once: if newer settings showed or hid the banner, the page would jump under the member's finger.
  const [isOn] = useState(
    () => toggles?.find(({ slug }) => slug === 'christmas-bundle')?.status === 'active',
  );
  // Stands below the hooks, since React needs them to run on each render.
  if (countryCode !== 'MY' || !isOn || pricing?.bookingPromo || pricing?.pricingPolicy) return null;
  return (
    <View style={styles.box}>
      <PictureView picture={Images.clockGreen} />
      <View style={styles.texts}>
        <AppText tKey="christmas_bundle_title" caption bold />
        <AppText tKey="christmas_bundle_text" caption />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: Metrics.borderRadius,
    backgroundColor: Colors.highlightTertiary,
  },
  texts: { flexShrink: 1 },
});
