/*
 * Draws a pressable card with a title, a subtitle and an icon at its end. It keeps no state: the
 * caller passes the texts that show the current choice and handles the press. Whether `selected`
 * is given decides if the card is a button or a radio button, and `disabled` swaps the look and
 * drops the icon. The styles are stacked from general to special, so their order matters.
 */
import type { KnownKey } from 'App/base/translations/en';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Tappable } from '../buttons/Tappable';
import { PictureView } from '../photos/Picture';
import { AppText } from '../text/AppText';
import { Colors } from '../theme/Colors';
import { Images } from '../theme/images';
import type { Picture } from '../theme/images/picture';
import { Metrics } from '../theme/Metrics';

interface OptionCardProps<Title extends string, Subtitle extends string> {
  /** Both texts are translation keys, or the texts themselves. */
  title?: KnownKey<Title>;
  /**
   * Cut off after two lines, the title after one. Missing or empty texts take no room.
   */
  subtitle?: KnownKey<Subtitle>;
  /** Below the texts. */
  customTextComponent?: ReactNode;
  onPress?: () => void;
  /**
   * Also hides the icon, a custom one included.
   */
  disabled?: boolean;
  /** For cards in a `RadioGroup`: whether this one is chosen. */
  selected?: boolean;
  /** In place of the arrow. */
  customIcon?: Picture;
  /**
   * Tints whichever icon is shown, the default arrow as well.
   */
  customIconColor?: string;
  /**
   * Replaces only the background of a disabled card, and has no effect on an enabled one.
   */
  customDisableColor?: string;
  /** Wins over all other styles, those of a disabled card included. */
  customStyles?: StyleProp<ViewStyle>;
  customTitleStyle?: StyleProp<TextStyle>;
  customSubtitleStyle?: StyleProp<TextStyle>;
}

/** A choice that is made on another page: shows what was chosen, and leads there. */
export function OptionCard<Title extends string, Subtitle extends string>(
  props: OptionCardProps<Title, Subtitle>,
) {
  const { title, subtitle, disabled = false, customIcon = Images.rightAngleGray, customDisableColor } = props;
  // Undefined and false differ for `selected`: without it the card is a button, with false it is a
  // radio button that is not checked. The prop changes only what screen readers are told, so a
  // visible mark has to come from `customIcon` or `customStyles`.
  return (
    <Tappable
      disabled={disabled}
      accessibilityRole={props.selected === undefined ? 'button' : 'radio'}
      aria-checked={props.selected}
      onPress={props.onPress}
      style={[
        styles.card,
        disabled && styles.disabled,
        disabled && customDisableColor ? { backgroundColor: customDisableColor } : null,
        props.customStyles,
      ]}
    >
      <View style={styles.texts}>
        {title ? (
          <AppText tKey={title} caption bold numberOfLines={1} style={props.customTitleStyle} />
        ) : null}
        {subtitle ? (
          <AppText
            tKey={subtitle}
            caption
            lighter
            numberOfLines={2}
            style={[styles.subtitle, props.customSubtitleStyle]}
          />
        ) : null}
        {props.customTextComponent}
      </View>
      {!disabled && <PictureView picture={customIcon} tint={props.customIconColor} />}
    </Tappable>
  );
}

/**
 * `disabled` is laid over `card` and so needs to name only what changes: no border, rounder
 * corners (8 in place of 4) and a grey background. Height and padding stay.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.halfSection,
    minHeight: 48,
    paddingVertical: Metrics.baseMargin,
    paddingHorizontal: Metrics.section,
    borderWidth: 1,
    borderColor: Colors.lightGrey,
    borderRadius: 4,
    backgroundColor: Colors.snow,
  },
  disabled: { borderWidth: 0, borderRadius: 8, backgroundColor: Colors.lightGrey },
  texts: { flex: 1 },
  subtitle: { marginTop: 3 },
});
