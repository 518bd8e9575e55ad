/*
 * Heads a page with a translated title, announced as a header to screen readers, and sets a
 * subtitle below it only when a key for one is given.
 */
import type { TextKey } from 'App/base/translations/en';
import { AppText } from 'App/ui/text/AppText';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';

export const StepTitles = ({ title, subtitle }: { title: TextKey; subtitle?: TextKey }) => (
  <View style={styles.titles}>
    <AppText tKey={title} accessibilityRole="header" bold title primaryColor />
    {subtitle && <AppText tKey={subtitle} lh={21} />}
  </View>
);

const styles = StyleSheet.create({
  titles: { gap: 10, marginTop: Metrics.section, marginBottom: Metrics.doubleSection },
});
