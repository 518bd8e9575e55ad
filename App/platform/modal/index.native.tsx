/*
 * Draws the modal window with React Native's Modal alone, and keeps no state: `visible` goes
 * straight to the system, and requests to close go straight to `onClose`.
 */
import { KeyboardAvoidingView, Modal, StyleSheet, View } from 'react-native';
import type { ModalPort } from './types';

const port: ModalPort = {
  ModalWindow: ({ visible, onClose, label, maxWidth, children }) => (
    <Modal
      visible={visible}
      transparent
      animationType="fade"
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onClose}
    >
      <KeyboardAvoidingView behavior="padding" style={styles.dim}>
        <View
          accessibilityViewIsModal
          accessibilityLabel={label}
          onAccessibilityEscape={onClose}
          style={[styles.column, { maxWidth }]}
        >
          {children}
        </View>
      </KeyboardAvoidingView>
    </Modal>
  ),
};

/**
 * The column takes the full width up to `maxWidth`: 400 on a screen of 1000 leaves 300 dimmed on
 * either side.
 */
const styles = StyleSheet.create({
  dim: { flex: 1, alignItems: 'center', backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  column: { flex: 1, width: '100%' },
});

export const { ModalWindow } = port;
