import { platformKind } from 'App/platform/device';
import { Colors } from 'App/ui/theme/Colors';
import { Fonts } from 'App/ui/theme/Fonts';
import { Metrics } from 'App/ui/theme/Metrics';
import { Shadows } from 'App/ui/theme/shadows';
import { StyleSheet } from 'react-native';

const isIos = platformKind === 'ios';

/** The track ends at the text, which would be hard to read over it. */
const text = {
  paddingHorizontal: 6,
  fontFamily: Fonts.type.baseBold,
  fontSize: 12,
  backgroundColor: Colors.snow,
} as const;

/** The sliders that show their value as a text on the thumb. */
export const TimeSliderStyles = StyleSheet.create({
  container: { flex: 1 },
  thumbStyle: {
    width: 80,
    height: isIos ? Metrics.section : 120,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: Colors.transparent,
    boxShadow: isIos ? Shadows.box : Shadows.none,
  },
  thumbTextStyle: { ...text, color: Colors.primary },
  thumbDisabledStyle: { ...text, color: Colors.darkGreyLighter },
});
