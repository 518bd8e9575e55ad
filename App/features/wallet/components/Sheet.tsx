import { scale } from 'App/ui/theme/scale';
import { Modal } from 'App/ui/windows/Modal';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { palette } from '../theme';

interface SheetProps {
  isVisible: boolean;
  onClose: () => void;
  /** What the sheet is about, for screen readers. */
  label: string;
  children: ReactNode;
}

/** Lies at the bottom edge of the screen, over its whole width. */
export const Sheet = ({ isVisible, onClose, label, children }: SheetProps) => (
  <Modal
    visible={isVisible}
    hideModal={onClose}
    label={label}
    areaStyle={styles.area}
    panelStyle={styles.panel}
  >
    {children}
  </Modal>
);

const styles = StyleSheet.create({
  area: { justifyContent: 'flex-end' },
  panel: {
    maxHeight: '100%',
    borderTopLeftRadius: scale(13),
    borderTopRightRadius: scale(13),
    paddingBottom: Math.max(scale(32), initialWindowMetrics?.insets.bottom ?? 0),
    backgroundColor: palette.white,
  },
});
