/*
 * Puts a translated heading above its children, with an even gap between them.
 */
import { AppText } from 'App/ui/AppText';
import { Metrics } from 'App/ui/theme/Metrics';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface TitledSectionProps {
  /** Translation key. */
  title: string;
  /**
   * Fills the placeholder named `value` in the translated title.
   */
  value?: string;
  children: ReactNode;
}

export const TitledSection = ({ title, value, children }: TitledSectionProps) => (
  <View style={styles.section}>
    <AppText tKey={title} value={{ value }} accessibilityRole="header" bold title dark />
    {children}
  </View>
);

const styles = StyleSheet.create({ section: { gap: Metrics.halfSection } });
