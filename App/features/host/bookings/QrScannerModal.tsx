/*
 * Shows a full-page camera window that reads a code and hands its type and text to the caller.
 * Opening it asks for camera permission; the answer decides between the camera and a notice that
 * there is none. The first code closes the gate in `acceptFirstCode`, which also puts the scanner
 * to rest and brings up the rescan button, and `rescan` opens it again. Whether the window is
 * visible is up to the caller, who gets the code while it is still open.
 */
import { useT } from 'App/base/translations/Translator';
import { CodeScanner } from 'App/platform/codeScanner';
import type { CodeScannerProps, ScannedCode } from 'App/platform/codeScanner/types';
import { askForCamera } from 'App/platform/files';
import { Button } from 'App/ui/buttons/Button';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Modal } from 'App/ui/windows/Modal';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface QrScannerModalProps {
  visible: boolean;
  onRequestClose: () => void;
  /**
   * Gets the text as scanned, without a check of its form; making sense of it is the caller's
   * part.
   */
  onCodeScanned: (type: string, data: string) => void;
}

/** Reads one QR code and passes its text on. The caller closes the window. */
export function QrScannerModal({ visible, onRequestClose, onCodeScanned }: QrScannerModalProps) {
  // Undefined until the question is answered, and then neither the camera nor the notice is drawn.
  // That keeps the notice from flashing up while the host is still deciding.
  const [hasPermission, setHasPermission] = useState<boolean>();
  const [scanned, setScanned] = useState(false);
  // One camera picture can hold two codes. Both are reported before the scanner can pause.
  const hasCode = useRef(false);

  // Asks each time the window opens, so a permission changed in the meantime is noticed. A
  // rejected promise counts as a refusal.
  useEffect(() => {
    if (visible) askForCamera().then(setHasPermission, () => setHasPermission(false));
  }, [visible]);

  const acceptFirstCode = ({ type, data }: ScannedCode) => {
    // Tests the ref and not `scanned`: a second code from the same picture arrives before the next
    // render and would still see `scanned` as false, but the ref is already true.
    if (hasCode.current) return;
    hasCode.current = true;
    setScanned(true);
    onCodeScanned(type, data);
  };
  // Both values have to be reset together. With the ref left set, new codes would be dropped; with
  // the state left set, the scanner would go on resting. Closing the window resets neither.
  const rescan = () => {
    hasCode.current = false;
    setScanned(false);
  };

  return (
    <Modal
      visible={visible}
      hideModal={onRequestClose}
      label={useT()('qr_scanner_title')}
      panelStyle={styles.page}
    >
      <Page onBack={onRequestClose} onRescan={scanned ? rescan : undefined}>
        {/* On iPhones the camera still runs while the window slides away: it must not read codes then. */}
        {hasPermission && <Camera isResting={scanned || !visible} onCode={acceptFirstCode} />}
        {hasPermission === false && <NoCamera />}
      </Page>
    </Modal>
  );
}

interface PageProps {
  onBack: () => void;
  /**
   * Left out as long as no code has been taken, which hides the button.
   */
  onRescan?: () => void;
  children: ReactNode;
}

/**
 * The children come before the header and the button because the camera fills the whole page: what
 * is drawn later lies on top and stays visible and tappable.
 */
function Page({ onBack, onRescan, children }: PageProps) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { marginTop: top }]}>
      {children}
      <HeaderBar
        leftIcon={Images.leftArrowWhite}
        leftAction={onBack}
        title="qr_scanner_title"
        titleStyles={styles.title}
      />
      {onRescan && (
        <Button
          title="rescan_btn"
          onPress={onRescan}
          buttonStyles={[styles.rescan, { bottom: bottom + 30 }]}
        />
      )}
    </View>
  );
}

/**
 * Swaps the camera for the notice when the scanner reports a failure, and keeps it so for as long
 * as this component stays mounted.
 */
function Camera(props: Omit<CodeScannerProps, 'onFailed'>) {
  const [hasFailed, setFailed] = useState(false);
  if (hasFailed) return <NoCamera />;
  return (
    <View style={StyleSheet.absoluteFill}>
      <CodeScanner {...props} onFailed={() => setFailed(true)} />
      <View style={[StyleSheet.absoluteFill, styles.mask]}>
        <View style={styles.band} />
        <View style={styles.middle}>
          <View style={styles.side} />
          <View style={styles.window} />
          <View style={styles.side} />
        </View>
        <View style={styles.band} />
      </View>
    </View>
  );
}

const NoCamera = () => (
  <View style={[StyleSheet.absoluteFill, styles.noCamera]}>
    <AppText tKey="kyc_no_camera" accessibilityLiveRegion="polite" white centered />
  </View>
);

const DIM = 'rgba(0, 0, 0, 0.6)';

/**
 * The mask leaves a clear window in the middle. Bands and middle share the height 2:2:2, so the
 * window takes a third of it; sides and window share the width 1:5:1, so on 350 points it is 250
 * wide. `pointerEvents: 'none'` lets touches pass through the mask.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.panther },
  title: { color: Colors.frost },
  rescan: { position: 'absolute', alignSelf: 'center', minWidth: 160 },
  mask: { pointerEvents: 'none' },
  band: { flex: 2, backgroundColor: DIM },
  middle: { flex: 2, flexDirection: 'row' },
  side: { flex: 1, backgroundColor: DIM },
  window: { flex: 5 },
  noCamera: { justifyContent: 'center', padding: 32 },
});
