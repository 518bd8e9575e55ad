/*
 * Lays out a titled question in a centred box and leaves the answers to its children. It keeps no
 * state: the caller shows and hides it through isVisible, so a child button must lead to that
 * value changing.
 */
import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { Modal } from 'App/ui/windows/Modal';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

interface FirmDialogProps {
  isVisible: boolean;
  /** Both are translation keys. */
  title: TextKey;
  text: TextKey;
  children: ReactNode;
}

/** A question that only its own buttons close. */
export function FirmDialog({ isVisible, title, text, children }: FirmDialogProps) {
  const t = useT();
  // The title is used twice, translated here as the window's label and passed as a key to the
  // visible header. No hideModal is given, because the window is not to close by itself.
  return (
    <Modal visible={isVisible} isFirm label={t(title)} areaStyle={styles.area} panelStyle={styles.box}>
      <AppText tKey={title} accessibilityRole="header" title bold centered primaryColor />
      <AppText tKey={text} centered style={styles.text} />
      {children}
    </Modal>
  );
}

const styles = StyleSheet.create({
  area: { justifyContent: 'center', padding: Metrics.section },
  box: {
    gap: Metrics.section,
    padding: Metrics.section,
    borderRadius: Metrics.borderRadius,
    backgroundColor: Colors.snow,
  },
  text: { marginBottom: Metrics.halfSection },
});
