/*
 * Draws a round icon with an optional count in a badge at its upper right. It has no press
 * handling of its own.
 */
import { StyleSheet, View } from 'react-native';
import { PictureView } from '../photos/Picture';
import { AppText } from '../text/AppText';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/Fonts';
import type { Picture } from '../theme/images/picture';
import { Shadows } from '../theme/shadows';

interface FloatingIconButtonProps {
  icon: Picture;
  /**
   * Left out, zero or negative, no badge is drawn.
   */
  count?: number;
}

/** The look of a floating button: the screen makes it pressable. */
export function FloatingIconButton({ icon, count = 0 }: FloatingIconButtonProps) {
  // The count is compared with 0 because a bare `count &&` would leave a 0 among the children, and
  // React Native can't draw a number outside of a text.
  return (
    <View style={styles.circle}>
      <PictureView picture={icon} />
      {count > 0 && (
        <View style={styles.badge}>
          <AppText white fs={9} style={styles.count}>
            {count}
          </AppText>
        </View>
      )}
    </View>
  );
}

/**
 * Each radius is half the height. The badge has only a minimum width, so a longer count stretches
 * it sideways into a pill.
 */
const styles = StyleSheet.create({
  circle: {
    width: 48,
    height: 48,
    marginBottom: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: Colors.secondary,
    boxShadow: Shadows.floating,
  },
  badge: {
    position: 'absolute',
    top: -4,
    right: 2,
    minWidth: 14,
    height: 14,
    paddingHorizontal: 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 7,
    backgroundColor: '#EF0024',
  },
  count: { fontFamily: Fonts.type.boldRegular, lineHeight: 12 },
});
