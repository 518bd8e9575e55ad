/*
 * Lays a colour gradient behind its children, purple unless the caller brings other colours.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Colors } from '../theme/Colors';

/**
 * The tuple type demands at least two colours, so a list with a single one fails to compile.
 */
type ColorStops = readonly [string, string, ...string[]];

interface GradientViewProps {
  /** From top to bottom. */
  colors?: ColorStops;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const PURPLE: ColorStops = [Colors.primary, '#892AE2'];

export function GradientView({ colors = PURPLE, style, children }: GradientViewProps) {
  return (
    <LinearGradient colors={colors} style={style}>
      {children}
    </LinearGradient>
  );
}
