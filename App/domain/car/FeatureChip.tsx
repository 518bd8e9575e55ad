/*
 * Draws a small rounded label with an icon beside its text.
 */
import type { KnownKey } from 'App/base/translations/en';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import type { Picture } from 'App/ui/theme/images/picture';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface FeatureChipProps<Text extends string> {
  icon: Picture;
  /** Translation key, or the text itself. */
  text: KnownKey<Text>;
  /**
   * Applied after the chip's own style, so a caller's padding or colour wins over the one set
   * here.
   */
  style?: StyleProp<ViewStyle>;
}

/**
 * The type parameter carries the type of the caller's text into the props, so KnownKey is applied
 * to that type and not to strings in general.
 */
export function FeatureChip<Text extends string>({ icon, text, style }: FeatureChipProps<Text>) {
  return (
    <View style={[styles.chip, style]}>
      <PictureView picture={icon} size={12} />
      <AppText tKey={text} small dark />
    </View>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 6,
    paddingVertical: 3,
    borderRadius: 4,
    backgroundColor: Colors.lightGreyLight,
  },
});
