/*
 * Draws a rounded box with a border and a shadow around its children.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '../theme/Colors';
import { scale } from '../theme/scale';
import { Shadows } from '../theme/shadows';

export function Card({ style, children }: { style?: StyleProp<ViewStyle>; children?: ReactNode }) {
  // The caller's style comes last and wins over the card's own. The card sets no padding or margin
  // itself.
  return <View style={[styles.card, style]}>{children}</View>;
}

const styles = StyleSheet.create({
  card: {
    backgroundColor: Colors.background,
    borderWidth: 1,
    borderColor: Colors.lightGreyLight,
    borderRadius: scale(12),
    boxShadow: Shadows.box,
  },
});
