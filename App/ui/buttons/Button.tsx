/*
 * Draws the app's standard button on top of Tappable, which handles presses, touch reach and the
 * form's sending state. Boolean props choose rows of `looks`, and these are laid over the base
 * style in the order of the table. The same props also choose the colour and size of the title.
 */
import type { TextKey } from 'App/base/translations/en';
import type { ReactNode } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { PictureView } from '../photos/Picture';
import { AppText } from '../text/AppText';
import { Colors } from '../theme/Colors';
import type { Picture } from '../theme/images/picture';
import { scale } from '../theme/scale';
import { Shadows } from '../theme/shadows';
import { Tappable } from './Tappable';

/**
 * Takes away the fill and the shadow that the base style gives each button.
 */
const clear = { backgroundColor: Colors.transparent, boxShadow: Shadows.none };
const outlined = (borderColor: string): ViewStyle => ({ ...clear, borderWidth: 1, borderColor });

/** Where a button has several of these looks, the later row wins. */
const looks = StyleSheet.create({
  large: { height: scale(60) },
  small: { height: scale(36) },
  xsmall: { height: scale(24) },
  secondary: { backgroundColor: Colors.primary },
  critical: { backgroundColor: Colors.error },
  transparent: clear,
  disabled: { backgroundColor: Colors.lightGreyDark },
  primaryReversed: outlined(Colors.primary),
  secondaryReversed: outlined(Colors.secondary),
  facebook: { backgroundColor: Colors.facebook },
  outline: outlined(Colors.lightGreyDark),
  addData: outlined(Colors.accepted),
  removeData: outlined(Colors.error),
});

type Look = keyof typeof looks;
/**
 * Keys keep the order in which `looks` lists them, so moving a row there changes which look wins.
 * With `critical` and `disabled` both set, the button is grey, as `disabled` comes later.
 */
const LOOKS = Object.keys(looks) as Look[];

/**
 * Each row of `looks` is a boolean prop by its name, so a new row needs no further code here.
 */
interface ButtonProps extends Partial<Record<Look, boolean>> {
  title?: TextKey;
  whiteText?: boolean;
  captionFont?: boolean;
  fontSize?: number;
  textColor?: string;
  textStyles?: StyleProp<TextStyle>;
  icon?: Picture;
  iconStyles?: StyleProp<ImageStyle>;
  /**
   * Applied after all looks, so it overrides them.
   */
  buttonStyles?: StyleProp<ViewStyle>;
  onPress?: () => void;
  /** What a button without a title does, for screen readers. */
  accessibilityLabel?: string;
  children?: ReactNode;
}

/**
 * `disabled` turns the button grey only through the prop. While the surrounding form is being
 * sent, Tappable blocks presses too, but the colours here stay as they are.
 */
export function Button(props: ButtonProps) {
  const { title, icon, disabled, small, xsmall, outline } = props;
  return (
    <Tappable
      disabled={disabled}
      onPress={props.onPress}
      reach={small || xsmall ? 10 : 0}
      accessibilityLabel={props.accessibilityLabel}
      style={[styles.button, LOOKS.map((look) => props[look] && looks[look]), props.buttonStyles]}
    >
      {icon && <PictureView picture={icon} style={[styles.icon, props.iconStyles]} />}
      {title ? (
        <AppText
          tKey={title}
          bold
          fwBold
          centered
          lighter={outline}
          dark={!outline}
          white={props.whiteText || props.secondary || disabled || props.critical}
          color={props.textColor}
          primaryColor={props.primaryReversed}
          fs={props.fontSize}
          caption={props.captionFont || small || xsmall}
          style={[styles.title, props.textStyles]}
        />
      ) : null}
      {props.children}
    </Tappable>
  );
}

/**
 * What a button without any look gets: the secondary colour and a height of `scale(48)`. The icon
 * is taken out of the row, so it doesn't push the title off centre.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: scale(48),
    padding: scale(4),
    borderRadius: scale(8),
    backgroundColor: Colors.secondary,
    boxShadow: Shadows.button,
  },
  icon: { position: 'absolute', left: 18 },
  title: { width: '100%', textTransform: 'uppercase' },
});
