import type { ReactNode } from 'react';
import { type DimensionValue, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { Colors } from '../theme/Colors';
import { Metrics, scale } from '../theme/Metrics';
import { Modal } from './Modal';

interface BottomModalProps {
  visible: boolean;
  hideModal?: () => void;
  /** A press beside the sheet does not close it, but the back button does. */
  isFirm?: boolean;
  centered?: boolean;
  /** Points, or a share of the window such as "70%". */
  height?: DimensionValue;
  maxHeight?: DimensionValue;
  containerStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  /** What the sheet is about, for screen readers. */
  accessibilityLabel?: string;
  children?: ReactNode;
}

export function BottomModal(props: BottomModalProps) {
  const { visible, hideModal, centered, height, maxHeight, containerStyle, contentStyle, children } = props;
  return (
    <Modal
      visible={visible}
      hideModal={hideModal}
      isFirm={props.isFirm}
      label={props.accessibilityLabel}
      areaStyle={[centered ? styles.centre : styles.bottom, containerStyle]}
      panelStyle={[
        styles.panel,
        !centered && styles.sheet,
        contentStyle,
        height ? { height } : null,
        maxHeight ? { maxHeight } : null,
      ]}
    >
      {children}
    </Modal>
  );
}

const styles = StyleSheet.create({
  bottom: { justifyContent: 'flex-end', marginTop: scale(50) },
  centre: { justifyContent: 'center', marginHorizontal: Metrics.section },
  panel: {
    flexShrink: 1,
    overflow: 'hidden',
    backgroundColor: Colors.snow,
    borderRadius: Metrics.borderRadius,
  },
  sheet: {
    // The sheet reaches down to the edge of the screen.
    borderBottomLeftRadius: 0,
    borderBottomRightRadius: 0,
    paddingBottom: Math.max(Metrics.section, initialWindowMetrics?.insets.bottom ?? 0),
  },
});
