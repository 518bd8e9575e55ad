/*
 * Shows a stored document picture on a full black page in a modal window. The caller opens it by
 * giving an address and closes it by setting that address back to null in onClose.
 */
import { useT } from 'App/base/translations/Translator';
import { ThreePartHeader } from 'App/ui/pages/ThreePartHeader';
import { PictureView } from 'App/ui/photos/Picture';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { Modal } from 'App/ui/windows/Modal';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface DocumentPictureProps {
  /** Address of the stored picture; null keeps the view closed. */
  uri: string | null;
  /**
   * Called by the CLOSE text and by the window itself, so it must clear the address, as the view
   * keeps no state of its own.
   */
  onClose: () => void;
}

export function DocumentPicture({ uri, onClose }: DocumentPictureProps) {
  const label = useT()('photo_label', { value: '' });
  // Takes the larger of the two, not the sum: with a top inset of 0 the header still starts
  // navBarHeight down.
  const paddingTop = Math.max(useSafeAreaInsets().top, Metrics.navBarHeight);
  return (
    <Modal
      visible={uri !== null}
      hideModal={onClose}
      label={label}
      panelStyle={[styles.page, { paddingTop }]}
    >
      <ThreePartHeader rightText="CLOSE" rightTextStyle={styles.close} rightAction={onClose} />
      <View style={styles.picture}>
        <PictureView picture={uri} width="100%" height="100%" label={label} fallback={Images.noInternet} />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'black' },
  close: { color: Colors.snow },
  picture: { flex: 1, marginVertical: Metrics.section },
});
