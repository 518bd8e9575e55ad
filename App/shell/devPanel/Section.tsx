/*
 * Draws a titled block whose controls sit in a row and wrap onto further lines when it is full.
 * The title is both shown and given as the accessibility label, so assistive technology can
 * announce what the group is about.
 */
import { Colors, Fonts } from 'App/ui/theme';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

interface SectionProps {
  title: string;
  role?: 'group' | 'radiogroup';
  children: ReactNode;
}

export function Section({ title, role = 'group', children }: SectionProps) {
  return (
    <View role={role} accessibilityLabel={title} style={styles.section}>
      <Text style={styles.title}>{title}</Text>
      <View style={styles.row}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 6 },
  title: { fontFamily: Fonts.type.baseBold, fontSize: Fonts.size.regular, color: Colors.darkGreyLight },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
