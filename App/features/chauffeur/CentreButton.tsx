/*
 * Draws a floating square button, pinned to the bottom right of whatever view holds it, that hands
 * each press to its caller. Its only content is a picture, so the label is what tells a screen
 * reader what the button does.
 */
import { Tappable } from 'App/ui/buttons/Tappable';
import { PictureView } from 'App/ui/photos/Picture';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { Shadows } from 'App/ui/theme/shadows';
import { StyleSheet } from 'react-native';

/** Lies in a map's corner and brings the map back to what it is about. */
export function CentreButton({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <Tappable accessibilityLabel={label} onPress={onPress} style={styles.button}>
      <PictureView picture={Images.crosshair_purple} />
    </Tappable>
  );
}

/**
 * Absolute placement takes the button out of the layout, so it covers the map instead of taking
 * space from it.
 */
const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: Metrics.section,
    bottom: Metrics.section,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: Colors.snow,
    boxShadow: Shadows.floating,
  },
});
