/*
 * Wraps React Native's Modal in a dimmed layer with a centred column that moves out of the
 * keyboard's way. The owner's `visible` decides whether it shows; a request to close only calls
 * `onClose`.
 */
import { ignoreQuickTap } from 'App/platform/taps';
import { useLayoutEffect } from 'react';
import { KeyboardAvoidingView, Modal, type ModalProps, StyleSheet, View } from 'react-native';
import type { ModalWindowProps } from './types';

type SystemWindowProps = ModalWindowProps & Pick<ModalProps, 'animationType' | 'onShow' | 'onDismiss'>;

/** The window as both phone systems draw it. */
export function SystemWindow({ onClose, label, maxWidth, children, ...modal }: SystemWindowProps) {
  // The rest of `modal` is spread after the default fade, so a caller can choose another
  // animation.
  const { visible } = modal;
  useLayoutEffect(() => {
    if (!visible) return;
    ignoreQuickTap();
    // As the cleanup it runs when the window hides, and also when it is removed while visible.
    return ignoreQuickTap;
  }, [visible]);
  return (
    <Modal
      animationType="fade"
      {...modal}
      transparent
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
  );
}

const styles = StyleSheet.create({
  dim: { flex: 1, alignItems: 'center', backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  column: { flex: 1, width: '100%' },
});
