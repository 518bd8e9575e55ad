import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { ignoreQuickTap, isSecondTap } from './secondTap';
import type { TapsPort } from './types';

const stopSecondTap = ({ nativeEvent: { pageX, pageY, timestamp } }: GestureResponderEvent) =>
  isSecondTap({ x: pageX, y: pageY, at: timestamp });

const port: TapsPort = {
  /** Sees touches in windows, too: for React, a window lies inside the view that has opened it. */
  TapArea: ({ children }) => (
    <View onStartShouldSetResponderCapture={stopSecondTap} style={styles.area}>
      {children}
    </View>
  ),
  ignoreQuickTap,
};

const styles = StyleSheet.create({ area: { flex: 1 } });

export const { TapArea } = port;
export { ignoreQuickTap };
