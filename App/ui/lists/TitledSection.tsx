/*
 * Puts a translated heading above whatever children it is given, with a fixed gap between them. It
 * keeps no state.
 */
import type { TextKey } from 'App/base/translations/en';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '../text/AppText';
import { Metrics } from '../theme/Metrics';

interface TitledSectionProps {
  /** Translation key. */
  title: TextKey;
  /**
   * Handed to the heading's text under the name `value`; undefined where a title needs none.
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
