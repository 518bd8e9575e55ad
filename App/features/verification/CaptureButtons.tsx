import type { UnsentPhoto } from 'App/services/unsentPhotos';
import { Button } from 'App/ui/Button';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { WaitingPhoto } from './Notice';
import { Uploading } from './Uploading';

interface CaptureButtonsProps {
  busy: boolean;
  launchCamera: () => void;
  /** A photo that has not arrived yet. */
  waiting?: UnsentPhoto;
  sendPhoto: () => void;
}

export function CaptureButtons({ busy, launchCamera, waiting, sendPhoto }: CaptureButtonsProps) {
  return (
    <View style={styles.buttons}>
      {busy ? (
        <Uploading />
      ) : (
        <>
          {waiting && <WaitingPhoto photo={waiting.uri} onSend={sendPhoto} />}
          <Button title="kyc_launch_camera_btn" onPress={launchCamera} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { minHeight: 48, gap: Metrics.section, marginVertical: Metrics.halfSection },
});
