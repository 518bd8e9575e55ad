import { AppText } from 'App/ui/text/AppText';
import { Metrics } from 'App/ui/theme/Metrics';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

/**
 * For a form on one page that has several pickers: whether any of them is still sending photos. The pages on which a car is listed
 * count their uploads in the store instead, as people go on to the next page meanwhile.
 */
export function useUploads() {
  const [count, setCount] = useState(0);
  return {
    areUnderWay: count > 0,
    onUploading: (isUnderWay: boolean) => setCount((now) => now + (isUnderWay ? 1 : -1)),
  };
}

/** Stands above a button that waits for photos and papers, and says so. */
export const UploadsNote = ({ areUnderWay }: { areUnderWay: boolean }) =>
  areUnderWay ? <AppText tKey="uploads_under_way" light centered lh={19} style={styles.note} /> : null;

const styles = StyleSheet.create({ note: { marginBottom: Metrics.halfSection } });
