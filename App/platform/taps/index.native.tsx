import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { ignoreQuickTap, isSecondTap } from './secondTap';
import type { TapsPort } from './types';

let isSecond = false;

/** Takes no touch over: on Android, the list below the finger could then not be scrolled by it. */
function watchTouch({ nativeEvent: { pageX, pageY, timestamp } }: GestureResponderEvent): boolean {
  isSecond = isSecondTap({ x: pageX, y: pageY, at: timestamp });
  return false;
}

const port: TapsPort = {
  /** Sees touches in windows, too: for React, a window lies inside the view that has opened it. */
  TapArea: ({ children }) => (
    <View onStartShouldSetResponderCapture={watchTouch} style={styles.area}>
      {children}
    </View>
  ),
  ignoreQuickTap,
  unlessQuick: (press) => () => {
    const isMeant = !isSecond;
    // Screen readers press without a touch.
    isSecond = false;
    if (isMeant) press();
  },
  // On phones a field stays in use until the tap beside it has ended: nothing moves during the tap.
  afterPress: (job) => job(),
};

const styles = StyleSheet.create({ area: { flex: 1 } });

export const { TapArea, unlessQuick, afterPress } = port;
export { ignoreQuickTap };
