/*
 * Gathers font families, sizes and a few ready text styles into one object. The styles are built
 * from the families and sizes above them, so a change there reaches both.
 */
import { platformKind } from 'App/platform/device';
import { Colors } from './Colors';
import { moderateScale } from './scale';

/**
 * Only Android gets the name with the suffix for the regular face; the other faces have one name
 * everywhere.
 */
const regular = platformKind === 'android' ? 'QuattrocentoSans-Regular' : 'QuattrocentoSans';

const type = {
  base: regular,
  qsRegular: regular,
  baseBold: 'QuattrocentoSans-Bold',
  qsBold: 'QuattrocentoSans-Bold',
  qsItalic: 'QuattrocentoSans-Italic',
  bold: 'Rubik-Medium',
  rubikMedium: 'Rubik-Medium',
  boldRegular: 'Rubik-Regular',
  boldLight: 'Rubik-Light',
} as const;

/**
 * `small` alone goes through `moderateScale`; the other sizes are fixed.
 */
const size = {
  small: moderateScale(10),
  caption: 12,
  regular: 14,
  body: 14,
  headerTitle: 16,
  subheader: 16,
  medium: 17,
  title: 18,
  input: 18,
  headline: 20,
  display: 22,
  jumbo: 26,
  mega: 32,
} as const;

const normal = { fontFamily: type.base, fontSize: size.regular, color: Colors.text } as const;

const style = {
  normal,
  section: normal,
  title: { fontFamily: type.bold, fontSize: size.title, color: Colors.primary },
  button: { fontFamily: type.baseBold, fontSize: size.medium },
} as const;

export const Fonts = { type, size, style } as const;
