/*
 * Draws a form's button from a type, an optional title and an optional icon. The type picks one
 * entry each from `frames` and `texts`, and an invalid button takes the disabled look instead. The
 * caller's styles come last in each list, so they win over the button's own.
 */
import type { TextKey } from 'App/base/translations/en';
import { platformKind } from 'App/platform/device';
import { type ImageStyle, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { Tappable } from '../buttons/Tappable';
import { PictureView } from '../photos/Picture';
import { AppText } from '../text/AppText';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/Fonts';
import type { Picture } from '../theme/images/picture';
import { Shadows } from '../theme/shadows';
import { InputBoxStyles } from './InputBoxStyles';

type FormButtonType = 'normal' | 'inset' | 'secondary';

interface FormButtonProps {
  title?: TextKey;
  /** What a button with an icon alone does, for screen readers. */
  accessibilityLabel?: string;
  type?: FormButtonType;
  /**
   * False does two things: it turns presses off and greys the button, whatever its type.
   */
  isValid?: boolean;
  icon?: Picture;
  onPress?: () => void;
  /** How far the touch area reaches beyond the button. */
  reach?: number;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<ImageStyle>;
}

export function FormButton(props: FormButtonProps) {
  const { title, type = 'normal', isValid = true, icon, onPress, style, textStyle, iconStyle } = props;
  // The disabled frame replaces that of the type, including its size: a secondary button grows
  // from 40 to 60 in height while it is invalid.
  const frame = isValid ? frames[type] : frames.disabled;
  // The disabled text only brings a colour, so font and size come from the normal text, for the
  // other types too.
  const text = isValid ? texts[type] : [texts.normal, texts.disabled];
  return (
    <Tappable
      disabled={!isValid}
      onPress={onPress}
      reach={props.reach}
      accessibilityLabel={props.accessibilityLabel}
      style={[InputBoxStyles.wrapper, platformKind === 'android' && styles.flat, frame, style]}
    >
      {icon && <PictureView picture={icon} style={[styles.icon, iconStyle]} />}
      {title && <AppText tKey={title} style={[styles.title, text, textStyle]} />}
    </Tappable>
  );
}

/**
 * The icon is taken out of the layout, so the title stays centred over the full width with or
 * without it.
 */
const styles = StyleSheet.create({
  flat: { boxShadow: Shadows.none },
  icon: { position: 'absolute', left: 20, top: 18 },
  title: { width: '100%', paddingHorizontal: 8, textAlign: 'center', textTransform: 'uppercase' },
});

/**
 * These stand after `flat` in the style list, so a shadow added to a frame here would also appear
 * on Android.
 */
const frames = StyleSheet.create({
  normal: {
    height: 60,
    justifyContent: 'center',
    backgroundColor: Colors.secondary,
    borderColor: Colors.secondary,
  },
  inset: {
    height: 60,
    justifyContent: 'center',
    backgroundColor: Colors.transparent,
    borderWidth: 1.5,
    borderColor: Colors.snow,
    boxShadow: Shadows.none,
  },
  secondary: {
    height: 40,
    justifyContent: 'center',
    backgroundColor: Colors.primary,
    borderColor: Colors.primary,
  },
  disabled: {
    height: 60,
    justifyContent: 'center',
    backgroundColor: Colors.lightGreyDark,
    borderColor: Colors.lightGreyDark,
  },
});

const texts = StyleSheet.create({
  normal: { fontFamily: Fonts.type.rubikMedium, fontSize: 14 },
  inset: { ...Fonts.style.button, color: Colors.snow },
  secondary: { fontFamily: Fonts.type.bold, fontSize: 12, color: Colors.snow },
  disabled: { color: Colors.snow },
});
