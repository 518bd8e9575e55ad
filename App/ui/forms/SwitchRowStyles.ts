/*
 * Holds the styles of a row whose children are pushed to its two ends.
 */
import { StyleSheet } from 'react-native';
import { Fonts } from '../theme/Fonts';
import { Metrics } from '../theme/Metrics';

/**
 * The font style is spread first, so the sizes after it win.
 */
export const SwitchRowStyles = StyleSheet.create({
  swtichContainer: { flexDirection: 'row', justifyContent: 'space-between', marginTop: Metrics.section },
  title: { ...Fonts.style.normal, marginRight: 10 },
  subtitle: { ...Fonts.style.normal, marginTop: 4, fontSize: 12, lineHeight: 18, color: '#999999' },
});
