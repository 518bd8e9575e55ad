/*
 * Shows the camera button of a capture step together with the state of its photo. A photo that has
 * not arrived yet gets a notice with its own send button above the camera button, and a text
 * appears while the caller reports it is busy.
 */
import type { UnsentPhoto } from 'App/services/unsentPhotos';
import { Button } from 'App/ui/buttons/Button';
import { SendingPlace } from 'App/ui/forms/SubmitButton';
import { Metrics } from 'App/ui/theme/Metrics';
import { scale } from 'App/ui/theme/scale';
import { StyleSheet, View } from 'react-native';
import { SendingText, WaitingPhoto } from './DocumentNotices';

interface CaptureButtonsProps {
  busy: boolean;
  launchCamera: () => void;
  /** A photo that has not arrived yet. */
  waiting?: UnsentPhoto;
  /**
   * Sends the waiting photo again, so it is reachable only while waiting is set.
   */
  sendPhoto: () => void;
}

export function CaptureButtons({ busy, launchCamera, waiting, sendPhoto }: CaptureButtonsProps) {
  return (
    <View style={styles.buttons}>
      <SendingPlace isSending={busy} height={scale(48)}>
        {waiting && <WaitingPhoto photo={waiting.uri} onSend={sendPhoto} />}
        <Button title="kyc_launch_camera_btn" onPress={launchCamera} />
      </SendingPlace>
      {busy && <SendingText />}
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { gap: Metrics.section, marginVertical: Metrics.halfSection },
});
