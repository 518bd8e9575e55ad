/*
 * Wraps its children in a card with a shadow, built in one of two ways. On iOS a low strip lies
 * behind the content and both cast a shadow; elsewhere a single bordered box does both jobs.
 */
import { platformKind } from 'App/platform/device';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '../theme/Colors';
import { Shadows } from '../theme/shadows';

interface ShadowCardProps {
  /** Takes the place of the card's own margin. */
  style?: StyleProp<ViewStyle>;
  /** The shadow and the content layer of iOS. Android's card has neither. */
  innerLayerStyle?: StyleProp<ViewStyle>;
  /**
   * Goes to the layer that holds the children, while `innerLayerStyle` goes to the strip behind
   * it.
   */
  outerLayerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const layered = platformKind === 'ios';

export function ShadowCard({ style, innerLayerStyle, outerLayerStyle, children }: ShadowCardProps) {
  return (
    <View style={style ?? styles.card}>
      {layered && <View style={[ShadowBoxStyles.wrapper, styles.shadow, innerLayerStyle]} />}
      <View style={layered ? [ShadowBoxStyles.wrapper, styles.content, outerLayerStyle] : styles.flat}>
        {children}
      </View>
    </View>
  );
}

export const ShadowBoxStyles = StyleSheet.create({
  wrapper: {
    backgroundColor: Colors.snow,
    borderColor: Colors.lightGreyLighter,
    borderRadius: 8,
    boxShadow: Shadows.box,
  },
});

/**
 * The strip starts at 10% and is 80% wide, which centres it. In the style arrays `shadow` and
 * `content` follow the shared wrapper, so their own shadow replaces the wrapper's, and the strip's
 * radius of 0 replaces 8.
 */
const styles = StyleSheet.create({
  card: { marginBottom: 10 },
  flat: {
    width: '100%',
    backgroundColor: Colors.snow,
    borderWidth: 1,
    borderColor: Colors.lightGreyLighter,
    borderRadius: 8,
    boxShadow: Shadows.box,
  },
  shadow: {
    position: 'absolute',
    bottom: 0,
    left: '10%',
    width: '80%',
    height: 30,
    borderRadius: 0,
    boxShadow: Shadows.card,
  },
  content: { width: '100%', minHeight: 50, boxShadow: Shadows.card },
});
