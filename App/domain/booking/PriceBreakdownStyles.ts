import { Fonts } from 'App/ui/theme/Fonts';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet } from 'react-native';

/** Shared by the breakdown, the booking cards and the booking details. */
export const PriceBreakdownStyles = StyleSheet.create({
  container: { paddingHorizontal: Metrics.section, paddingBottom: Metrics.section },
  itemWrapper: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 12,
    paddingVertical: 8,
  },
  warningWrapper: { flexDirection: 'row', alignItems: 'center', marginTop: 4 },
  warningText: { flexShrink: 1, marginLeft: 12, color: '#109999' },
  label: { flexShrink: 1 },
  sum: { fontFamily: Fonts.type.rubikMedium },
  buttonContainer: { paddingHorizontal: Metrics.section, paddingTop: Metrics.section },
});
