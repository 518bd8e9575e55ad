import { Button } from 'App/ui/Button';
import { LoadingIndicator } from 'App/ui/LoadingIndicator';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';

interface CaptureButtonsProps {
  busy: boolean;
  launchCamera: () => void;
  /** Null when no photo is waiting. */
  sendAgain: (() => void) | null;
}

export function CaptureButtons({ busy, launchCamera, sendAgain }: CaptureButtonsProps) {
  return (
    <View style={styles.buttons}>
      {busy ? (
        <LoadingIndicator type="small" />
      ) : (
        <>
          {sendAgain && <Button primaryReversed title="kyc_send_again_btn" onPress={sendAgain} />}
          <Button title="kyc_launch_camera_btn" onPress={launchCamera} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { minHeight: 48, gap: Metrics.section, marginVertical: Metrics.halfSection },
});
