/*
 * Holds the palette as plain strings, under names for shades and names for meanings. Several names
 * share a value without being linked: `text` and `darkGrey` are both #555555, and changing one
 * leaves the other as it was.
 */
import type { ViewStyle } from 'react-native';

/**
 * Similar names can differ widely: `warning` is the pale #FFF1D9 and `statusWarning` the strong
 * #FFA100, while `error` is the strong red and `critical` the pale one.
 */
export const Colors = {
  primary: '#8552F2',
  primaryDark: '#5F56BE',
  highlightPrimary: '#F5F0FF',
  secondary: '#FFFF1B',

  text: '#555555',
  darkGrey: '#555555',
  darkGreyDark: '#333333',
  darkGreyDarker: '#222222',
  darkGreyLight: '#777777',
  darkGreyLighter: '#999999',
  grey: '#999999',

  lightGrey: '#EDEDED',
  lightGreyDark: '#DADADA',
  lightGreyDarker: '#CCCCCC',
  lightGreyLight: '#f2f2f2',
  lightGreyLighter: '#F8F8F8',
  darkGreySupperLighter: '#F8F8F8',
  dividerDark: '#DADADA',

  panther: '#161616',
  frost: '#D8D8D8',
  coal: '#2D2D2D',

  background: '#fff',
  snow: 'white',
  clear: 'rgba(0,0,0,0)',
  transparent: 'rgba(0,0,0,0)',
  shadowColor: 'rgba(0,0,0,0.20)',

  statusPositive: '#109999',
  accepted: '#109999',
  green: '#109999',
  greenLighter: '#54BDBD',
  greenDark: '#007F7F',

  statusWarning: '#FFA100',
  pending: '#FFA100',

  statusNegative: '#EF0024',
  error: '#EF0024',

  highlightPositive: '#E6FBFB',
  greenHiglight: '#E6FBFB',
  highlightTertiary: '#E6FBFB',
  highlightWarning: '#FFF1D9',
  warning: '#FFF1D9',
  highlightCritical: '#FFF4F6',
  critical: '#FFF4F6',

  facebook: '#4267B2',
} as const;

/** For views whose colours mean something: the contrast themes of browsers would replace them. Phones ignore this style. */
export const OWN_COLORS = { forcedColorAdjust: 'none' } as ViewStyle;

/**
 * Follows the keys above, so a removed or renamed colour shows up as a type error wherever its
 * name is used.
 */
export type ColorName = keyof typeof Colors;
