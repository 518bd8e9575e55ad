import { Colors } from 'App/ui/theme/Colors';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { StyleSheet } from 'react-native';

/** For the windows in which people choose days and times. */
export const DateTimeModalStyles = StyleSheet.create({
  container: { flex: 1, backgroundColor: Colors.snow },
  outputContainer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: Metrics.section,
  },
  outputTime: { marginTop: 4 },
  content: { flexGrow: 1 },
  timePickerContainer: { marginTop: 'auto', gap: Metrics.halfSection, padding: Metrics.section },
  singleTimePickerContainer: { flexDirection: 'row', alignItems: 'center' },
  timePickerLabel: { marginRight: Metrics.halfSection },
  bottomButton: { padding: Metrics.section },
  sameDayWarning: {
    width: '100%',
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: 10,
    backgroundColor: Colors.greenHiglight,
  },
  sameDayWarningText: { width: scale(300), textAlign: 'center' },
});
