/*
 * Shared layout of the alert boxes: an icon beside a text that takes the remaining width.
 */
import { StyleSheet } from 'react-native';
import { Metrics } from '../theme/Metrics';

export const AlertStyles = StyleSheet.create({
  container: { flexDirection: 'row', alignItems: 'center', padding: 15, borderRadius: 8 },
  icon: { width: 24, height: 24 },
  textWrapper: { flex: 1, marginHorizontal: Metrics.section },
});
