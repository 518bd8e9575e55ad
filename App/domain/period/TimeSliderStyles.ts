/*
 * Styles for a slider whose thumb is a pill with the time on it. The width of 80 matches the
 * `thumbWidth` that `TimeSlider` gives its slider, so change both together.
 */
import { Colors } from 'App/ui/theme/Colors';
import { Fonts } from 'App/ui/theme/Fonts';
import { Shadows } from 'App/ui/theme/shadows';
import { StyleSheet } from 'react-native';

/**
 * Shared by both texts of the thumb, so that disabling a slider changes the colour and not the
 * size.
 */
const text = { fontFamily: Fonts.type.baseBold, fontSize: 12 } as const;

/** The sliders that show their value as a text on the thumb. */
export const TimeSliderStyles = StyleSheet.create({
  container: { flex: 1 },
  thumbStyle: {
    width: 80,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: Colors.snow,
    boxShadow: Shadows.floating,
  },
  thumbTextStyle: { ...text, color: Colors.primary },
  thumbDisabledStyle: { ...text, color: Colors.darkGreyLighter },
});
