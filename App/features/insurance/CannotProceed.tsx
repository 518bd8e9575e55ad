/*
 * Draws a warning box, marked as an alert for screen readers, with a fixed heading above the
 * reason the caller picks; `value` goes along with that reason's key.
 */
import type { TextKey } from 'App/base/translations/en';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';

/** Says why the insurer gives no quote. `text` is a translation key. */
export const CannotProceed = ({ text, value }: { text: TextKey; value?: Record<string, string> }) => (
  <View accessibilityRole="alert" style={styles.box}>
    <PictureView picture={Images.hintOrange} />
    <View style={styles.texts}>
      <AppText tKey="insurance_cannot_proceed" bold dark />
      <AppText tKey={text} value={value} caption lh={18} />
    </View>
  </View>
);

/**
 * `texts` takes the width that the picture leaves, so a long reason wraps beside it instead of
 * running out of the box.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    gap: 12,
    padding: Metrics.section,
    borderRadius: 8,
    backgroundColor: Colors.highlightWarning,
  },
  texts: { flex: 1, gap: 4 },
});
