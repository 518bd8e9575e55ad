/*
 * Lays out its children in a padded, floating row and exports the style that makes them share it.
 */
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { Shadows } from 'App/ui/theme/shadows';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Below the inspection: what guest or host can do with it now. */
export const ActionBar = ({ children }: { children: ReactNode }) => (
  <View style={styles.bar}>{children}</View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    gap: Metrics.section,
    padding: Metrics.section,
    backgroundColor: Colors.snow,
    boxShadow: Shadows.floating,
  },
  action: { flex: 1, height: 44 },
});

/**
 * Exported for the children, not applied by the bar: items with `flex: 1` split the width evenly,
 * each 44 high.
 */
export const actionStyle = styles.action;
