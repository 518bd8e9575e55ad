/*
 * Puts a bold title and a dividing line above its children.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '../AppText';
import { Divider } from '../Divider';

/** A titled part of the catalogue. */
export function Section({ name, children }: { name: string; children: ReactNode }) {
  return (
    <View style={styles.section}>
      <AppText bold subheader dark accessibilityRole="header">
        {name}
      </AppText>
      <Divider />
      {children}
    </View>
  );
}

/**
 * The gap also stands between the children, since they lie directly in this view beside the title
 * and the line.
 */
const styles = StyleSheet.create({ section: { gap: 10 } });
