/*
 * Draws a warning row with a failure text and a button that calls onRetry; loading again, and
 * removing the notice afterwards, are up to the parent.
 */
import { AppText } from 'App/ui/AppText';
import { Button } from 'App/ui/Button';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';

/** Above documents that may have changed since they were last loaded. */
export function OutdatedNotice({ onRetry }: { onRetry: () => void }) {
  return (
    <View accessibilityRole="alert" style={styles.notice}>
      <AppText tKey="load_failure_text" style={styles.text} />
      <Button small primaryReversed title="try_again_btn" onPress={onRetry} buttonStyles={styles.button} />
    </View>
  );
}

/**
 * The text takes the width that is left over, so a long translation wraps instead of pushing the
 * button out of the row.
 */
const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.section,
    marginBottom: Metrics.section,
    padding: Metrics.section,
    borderRadius: Metrics.borderRadius,
    backgroundColor: Colors.highlightWarning,
  },
  text: { flex: 1 },
  button: { minWidth: 110 },
});
