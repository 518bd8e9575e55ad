/*
 * Holds the wallet's text styles and fixed colours as constants. A small builder makes each style,
 * and `satisfies` checks the table against `TextStyle` without widening its keys, from which the
 * type of preset names is then derived.
 */
import { scale } from 'App/ui/theme/scale';
import type { TextStyle } from 'react-native';

type Weight = '400' | '600' | '700';

/**
 * Only the line height goes through `scale`; the font size is used as given. `as const` keeps
 * 'normal' a literal, since a plain string would not fit `TextStyle`.
 */
const preset = (fontSize: number, fontWeight: Weight, lineHeight: number) =>
  ({ fontSize, fontWeight, fontStyle: 'normal', lineHeight: scale(lineHeight) }) as const;

/** The wallet's text styles. Family and colour come from its configuration. */
export const presets = {
  body: preset(14, '700', 20),
  SBbody: preset(14, '600', 21),
  Rbody: preset(14, '400', 20),
  body1: preset(14, '700', 19),
  SBbody1: preset(14, '600', 19),
  Rbody1: preset(14, '400', 19),
  body2: preset(12, '400', 16),
  SBbody2: preset(12, '600', 16),
  title: preset(18, '600', 27),
  title4: preset(20, '700', 27),
  sh1: preset(18, '600', 22),
  sh1b: preset(18, '700', 25),
  sh2: preset(16, '600', 22),
  sh2b: preset(16, '700', 22),
  sh2sb: preset(16, '600', 24),
  smb: preset(10, '700', 14),
  sm: preset(10, '600', 14),
  smr: preset(10, '400', 14),
  BCaption: preset(12, '700', 16),
} as const satisfies Record<string, TextStyle>;

export type Preset = keyof typeof presets;

export const palette = {
  lightGrey: '#BDC5D8',
  white: '#ffffff',
  green: '#36814B',
  red: '#D61919',
  grey: '#727272',
  shadow: '#000',
  border: '#E4E9F3',
  danger: '#FF3B3B',
  /** Behind the head of sheets and the names of months. */
  band: '#F8F9FC',
} as const;
