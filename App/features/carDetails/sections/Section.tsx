import { AppText } from 'App/ui/AppText';
import { Metrics } from 'App/ui/theme/Metrics';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface SectionProps {
  /** A translation key, and what it names. */
  title: string;
  value?: Record<string, string>;
  /** At the title's end. */
  aside?: ReactNode;
  children: ReactNode;
}

/** One titled part of a car's page. */
export const Section = ({ title, value, aside, children }: SectionProps) => (
  <View style={styles.section}>
    <View style={styles.title}>
      <AppText tKey={title} value={value} accessibilityRole="header" bold title dark shrink />
      {aside}
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { gap: Metrics.halfSection },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
