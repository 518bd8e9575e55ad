import { ModalWindow } from 'App/platform/modal';
import { unlessQuick } from 'App/platform/taps';
import type { ReactNode } from 'react';
import { Animated, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { WindowScope } from '../forms/FormScope';
import { useArrival } from '../pages/useArrival';
import { useIsInView } from '../pages/useIsInView';
import { COLUMN_WIDTH } from '../theme/scale';
import { FlashMessage } from './flashMessage';

interface ModalProps {
  visible: boolean;
  /** Called by a press beside the panel, the back button and Escape. */
  hideModal?: () => void;
  /** A press beside the panel does not close it. */
  isFirm?: boolean;
  /** What the modal is about, for screen readers. */
  label?: string;
  /** Places the panel. */
  areaStyle?: StyleProp<ViewStyle>;
  panelStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Base of sheets and dialogs. It hides while a link or a push has opened another page over its own. */
export function Modal(props: ModalProps) {
  const { visible, hideModal, isFirm, label, areaStyle, panelStyle, children } = props;
  const isInView = useIsInView();
  const close = () => hideModal?.();
  return (
    <ModalWindow visible={visible && isInView} onClose={close} label={label} maxWidth={COLUMN_WIDTH}>
      <Pressable
        accessible={false}
        aria-hidden
        tabIndex={-1}
        onPress={isFirm ? undefined : unlessQuick(close)}
        style={StyleSheet.absoluteFill}
      />
      <View style={[styles.area, areaStyle]}>
        <RisingPanel style={panelStyle}>
          <WindowScope>{children}</WindowScope>
        </RisingPanel>
      </View>
      {/* Shows messages that would otherwise appear behind this window. */}
      <FlashMessage />
    </ModalWindow>
  );
}

function RisingPanel({ style, children }: { style: StyleProp<ViewStyle>; children: ReactNode }) {
  const translateY = useArrival(180).interpolate({ inputRange: [0, 1], outputRange: [40, 0] });
  return <Animated.View style={[style, { transform: [{ translateY }] }]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({ area: { flex: 1, pointerEvents: 'box-none' } });
