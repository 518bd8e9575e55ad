/*
 * Styles for the summary row, in which the two ends of the period take 80% of the width beside the
 * button.
 */
import { Colors } from 'App/ui/theme/Colors';
import { StyleSheet } from 'react-native';

export const BookingPeriodSummaryStyles = StyleSheet.create({
  wrapper: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: 12 },
  timeContainer: {
    width: '80%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  textError: { color: Colors.error },
});
