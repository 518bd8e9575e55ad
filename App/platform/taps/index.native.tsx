import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { endDoubleTap, isSecondTap } from './secondTap';
import type { TapsPort } from './types';

const take = ({ nativeEvent: { pageX, pageY, timestamp } }: GestureResponderEvent) =>
  isSecondTap({ x: pageX, y: pageY, at: timestamp });

const port: TapsPort = {
  /** Touches in windows pass here as well: to React they lie inside of what opened them. */
  TapArea: ({ children }) => (
    <View onStartShouldSetResponderCapture={take} style={styles.area}>
      {children}
    </View>
  ),
  endDoubleTap,
};

const styles = StyleSheet.create({ area: { flex: 1 } });

export const { TapArea } = port;
export { endDoubleTap };
