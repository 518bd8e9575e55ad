import { TransText, type TransTextProps } from 'App/base/translations/TransText';
import { unlessQuick } from 'App/platform/taps';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/Fonts';

/**
 * Each property switches on the style of its name. Where two styles set the same thing, the later row wins; those of the
 * second table also win over `color`.
 */
const sizesAndGreys = StyleSheet.create({
  small: { fontSize: Fonts.size.small },
  caption: { fontSize: Fonts.size.caption },
  subheader: { fontSize: Fonts.size.subheader },
  title: { fontSize: Fonts.size.title },
  headline: { fontSize: Fonts.size.headline },
  jumbo: { fontSize: Fonts.size.jumbo },
  display: { fontSize: Fonts.size.display },
  mega: { fontSize: Fonts.size.mega },
  error: { color: Colors.error },
  light: { color: Colors.darkGreyLight },
  lighter: { color: Colors.darkGreyLighter },
  dark: { color: Colors.darkGreyDark },
  darkGreyDarker: { color: Colors.darkGreyDarker },
  white: { color: Colors.snow },
});

const accentsAndFaces = StyleSheet.create({
  primaryColor: { color: Colors.primary },
  warning: { color: Colors.statusWarning },
  underline: { textDecorationLine: 'underline' },
  bold: { fontFamily: Fonts.type.rubikMedium },
  semiBold: { fontFamily: Fonts.type.qsBold },
  italic: { fontFamily: Fonts.type.qsItalic, fontStyle: 'italic' },
  baseLight: { fontFamily: Fonts.type.base },
  centered: { textAlign: 'center' },
  alignRight: { textAlign: 'right' },
  fw400: { fontWeight: '400' },
  // The usual face has no such weight, and would be drawn thin.
  fw500: { fontFamily: Fonts.type.rubikMedium, fontWeight: '500' },
  fw600: { fontWeight: '600' },
  fw700: { fontWeight: '700' },
  fwBold: { fontWeight: 'bold' },
  uppercase: { textTransform: 'uppercase' },
  shrink: { flexShrink: 1 },
});

const { base } = StyleSheet.create({
  base: { fontSize: Fonts.size.body, color: Colors.darkGrey, fontFamily: Fonts.type.qsRegular },
});

type Flags = Partial<Record<keyof typeof sizesAndGreys | keyof typeof accentsAndFaces, boolean>>;
type PassedOn<Key extends string> = Pick<
  TransTextProps<Key>,
  | 'tKey'
  | 'value'
  | 'children'
  | 'numberOfLines'
  | 'nativeID'
  | 'testID'
  | 'accessibilityRole'
  | 'accessibilityLabel'
  | 'accessibilityLiveRegion'
>;

export interface AppTextProps<Key extends string = string> extends Flags, PassedOn<Key> {
  onPress?: () => void;
  /** A font size in points. Any size flag wins over it. */
  fs?: number;
  color?: string;
  /** A line height in points. */
  lh?: number;
  style?: StyleProp<TextStyle>;
}

interface KeyPress {
  key: string;
  preventDefault: () => void;
  stopPropagation: () => void;
}

/** In browsers the keys press only their own links and buttons by themselves. */
const pressable = (press: () => void) => ({
  onPress: unlessQuick(() => press()),
  onKeyDown: (event: KeyPress) => {
    if (event.key !== 'Enter' && event.key !== ' ') return;
    event.preventDefault();
    // Else they would also press what lies around the link.
    event.stopPropagation();
    press();
  },
});

const chosen = (table: Record<string, TextStyle>, props: object): TextStyle[] =>
  Object.keys(table).flatMap((flag) => ((props as Record<string, unknown>)[flag] ? (table[flag] ?? []) : []));

export function AppText<Key extends string>(props: AppTextProps<Key>) {
  const { fs, color, lh, style, onPress } = props;
  return (
    <TransText
      tKey={props.tKey}
      value={props.value}
      numberOfLines={props.numberOfLines}
      {...(onPress && pressable(onPress))}
      nativeID={props.nativeID}
      testID={props.testID}
      accessibilityRole={props.accessibilityRole ?? (onPress && 'button')}
      // In browsers. The first heading of a page becomes its title, of the first level: see `announcePage`.
      aria-level={props.accessibilityRole === 'header' ? 2 : undefined}
      accessibilityLabel={props.accessibilityLabel}
      accessibilityLiveRegion={props.accessibilityLiveRegion}
      allowFontScaling={false}
      style={[
        base,
        fs ? { fontSize: fs } : null,
        chosen(sizesAndGreys, props),
        color ? { color } : null,
        chosen(accentsAndFaces, props),
        lh ? { lineHeight: lh } : null,
        style,
      ]}
    >
      {props.children}
    </TransText>
  );
}
