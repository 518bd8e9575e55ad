/*
 * Draws a warning box with a text and a small button. It holds no state: a press goes straight to
 * onRetry, and whoever renders the box decides when it appears and goes.
 */
import { Button } from 'App/ui/buttons/Button';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';

/** Above the cars of an earlier search, while the present one has failed. */
export function OutdatedNotice({ onRetry }: { onRetry: () => void }) {
  return (
    <View accessibilityRole="alert" style={styles.notice}>
      <AppText tKey="explore_outdated" caption dark />
      <Button small primaryReversed title="try_again_btn" onPress={onRetry} buttonStyles={styles.button} />
    </View>
  );
}

/**
 * No margin at the top: the distance to what stands above is left to that element.
 */
const styles = StyleSheet.create({
  notice: {
    gap: Metrics.halfSection,
    margin: Metrics.section,
    marginTop: 0,
    padding: Metrics.section,
    borderRadius: Metrics.borderRadius,
    backgroundColor: Colors.highlightWarning,
  },
  button: { alignSelf: 'flex-start', paddingHorizontal: Metrics.section },
});
