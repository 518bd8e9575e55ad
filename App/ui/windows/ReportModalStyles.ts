import { StyleSheet } from 'react-native';
import { Metrics } from '../theme/Metrics';

/** The sheets that ask for a reason: reports and cancellations. */
export const ReportModalStyles = StyleSheet.create({
  container: { flex: 1 },
  warningBox: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    margin: Metrics.section,
    padding: 15,
    backgroundColor: '#F8F8F8',
    borderRadius: 8,
  },
  textArea: {
    height: 80,
    marginLeft: 40,
    marginRight: Metrics.section,
    paddingLeft: 10,
    paddingTop: 10,
    color: '#000',
  },
});
