import { scale, useColumnWidth } from 'App/ui/theme/scale';
import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet, View, type ViewStyle } from 'react-native';
import { palette } from '../theme';
import { cardShadow } from './BalanceCard';

const LIGHT = ['rgba(255,255,255,0)', 'rgba(255,255,255,0.7)', 'rgba(255,255,255,0)'] as const;

/** A grey box over which a light sweeps again and again, while what it stands for loads. */
function Skeleton({ style, children }: { style: ViewStyle; children?: ReactNode }) {
  const width = useColumnWidth();
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const sweep = Animated.loop(
      Animated.timing(progress, { toValue: 1, duration: 1200, useNativeDriver: false }),
    );
    sweep.start();
    return () => sweep.stop();
  }, [progress]);
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [-width, width] });
  return (
    <View aria-hidden style={[styles.box, style]}>
      {children}
      <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ translateX }] }]}>
        <LinearGradient
          colors={LIGHT}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
    </View>
  );
}

const Media = ({ width, height }: { width: number; height: number }) => (
  <View style={[styles.part, { width: scale(width), height: scale(height) }]} />
);

export const BalanceCardPlaceholder = () => (
  <Skeleton style={styles.balance}>
    <Media width={131} height={46} />
    <Media width={72} height={28} />
  </Skeleton>
);

export const TransactionCardPlaceholder = () => (
  <Skeleton style={styles.transaction}>
    <Media width={24} height={24} />
    <View style={styles.lines}>
      {(['70%', '30%', '60%'] as const).map((width) => (
        <View key={width} style={[styles.part, styles.line, { width }]} />
      ))}
    </View>
    <Media width={64} height={20} />
  </Skeleton>
);

export const PayMethodCardPlaceholder = () => (
  <Skeleton style={styles.method}>
    <Media width={32} height={24} />
    <View style={[styles.part, { width: '70%', height: scale(14) }]} />
  </Skeleton>
);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 5,
    overflow: 'hidden',
    backgroundColor: palette.border,
    boxShadow: cardShadow,
  },
  part: { borderRadius: 4, backgroundColor: palette.white, opacity: 0.7 },
  balance: {
    justifyContent: 'space-between',
    alignSelf: 'center',
    width: scale(335),
    height: scale(105),
    paddingHorizontal: scale(16),
  },
  transaction: { gap: scale(12), height: scale(70), marginBottom: 1, paddingHorizontal: scale(16) },
  lines: { flex: 1, gap: scale(6) },
  line: { height: scale(8) },
  method: { gap: scale(12), height: scale(48), marginVertical: scale(24), paddingHorizontal: scale(12) },
});
