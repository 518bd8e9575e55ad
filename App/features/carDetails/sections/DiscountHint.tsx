/*
 * Draws the tinted box for discount hints and the sentence inside it. The box sets an icon beside
 * an optional title and its children; callers usually fill it with one or more sentence lines,
 * which share wording and emphasis this way.
 */
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import type { Picture } from 'App/ui/theme/images/picture';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface DiscountHintProps {
  icon: Picture;
  title?: string;
  customStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The box of all hints at a discount. Their texts are the same in every language. */
export function DiscountHint({ icon, title, customStyle, children }: DiscountHintProps) {
  return (
    <View style={[styles.box, customStyle]}>
      <PictureView picture={icon} />
      <View style={styles.texts}>
        {title && <AppText bold>{title}</AppText>}
        {children}
      </View>
    </View>
  );
}

interface DiscountLineProps {
  length: string;
  between: string;
  discount: string;
  /**
   * Follows "OFF" directly, so it has to bring its own leading space.
   */
  end?: string;
}

/**
 * "12 hours", "or less to get:" and "40%" read "Book 12 hours or less to get: 40% OFF". The spaces
 * around `between` are added here.
 */
export const DiscountLine = ({ length, between, discount, end }: DiscountLineProps) => (
  <AppText caption>
    {'Book '}
    <AppText caption bold>
      {length}
    </AppText>
    {` ${between} `}
    <AppText caption bold primaryColor>
      {`${discount} OFF`}
    </AppText>
    {end}
  </AppText>
);

/**
 * The texts may shrink, so that long lines wrap beside the icon.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: scale(15),
    borderRadius: Metrics.borderRadius,
    backgroundColor: Colors.highlightPrimary,
  },
  texts: { flexShrink: 1, gap: 2 },
});
