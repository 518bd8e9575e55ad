import { CameraView } from 'expo-camera';
import { StyleSheet } from 'react-native';
import type { CodeScannerPort } from './types';

const port: CodeScannerPort = {
  // Without a `ratio`: with one, Android leaves bars beside the picture instead of filling the view.
  CodeScanner: ({ isResting, onCode, onFailed }) => (
    <CameraView
      facing="back"
      barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
      onBarcodeScanned={isResting ? undefined : onCode}
      onMountError={onFailed}
      style={StyleSheet.absoluteFill}
    />
  ),
};

export const { CodeScanner } = port;
