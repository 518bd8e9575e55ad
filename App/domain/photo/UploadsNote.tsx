import { AppText } from 'App/ui/text/AppText';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet } from 'react-native';

/** Stands above a button that waits for photos and papers, and says so. */
export const UploadsNote = ({ areUnderWay }: { areUnderWay: boolean }) =>
  areUnderWay ? <AppText tKey="uploads_under_way" light centered lh={19} style={styles.note} /> : null;

const styles = StyleSheet.create({ note: { marginBottom: Metrics.halfSection } });
