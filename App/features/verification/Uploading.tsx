import { AppText } from 'App/ui/AppText';
import { LoadingIndicator } from 'App/ui/LoadingIndicator';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';

/** On a slow line a photo takes a minute: a spinner alone would look stuck. */
export const Uploading = () => (
  <View accessibilityLiveRegion="polite" style={styles.area}>
    <LoadingIndicator type="small" style={styles.spinner} />
    <AppText tKey="kyc_sending_photo" centered />
  </View>
);

const styles = StyleSheet.create({
  area: { gap: Metrics.halfSection },
  spinner: { flex: 0 },
});
