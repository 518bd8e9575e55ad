/*
 * Slides a car picture in from the left while a road widens beneath it. One animated value drives
 * both, so they can't drift apart.
 */
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { PictureView } from '../photos/Picture';
import { Colors } from '../theme/Colors';
import { scale } from '../theme/scale';
import { useArrival } from './useArrival';

const car = { source: require('@mdi/svg/svg/car-side.svg'), tint: Colors.primary };
const SIDE = scale(50);
/**
 * Overshoots: the curve peaks at about 1.05 before it comes back to 1. Interpolation isn't
 * clamped, so the car can pass its place by some 5% of `SIDE` and roll back.
 */
const ROLL = Easing.out(Easing.back(1.2));

/** A car rolls in on its road and stands, once. */
export function ArrivingCar({ label }: { label: string }) {
  const way = useArrival(1400, ROLL);
  const translateX = way.interpolate({ inputRange: [0, 1], outputRange: [-SIDE, 0] });
  return (
    <View accessible accessibilityRole="progressbar" accessibilityLabel={label} style={styles.frame}>
      <Animated.View style={{ transform: [{ translateX }] }}>
        <PictureView picture={car} size={SIDE - 8} />
      </Animated.View>
      <Animated.View style={[styles.road, { transform: [{ scaleX: way }] }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { width: SIDE, height: SIDE, alignItems: 'center', overflow: 'hidden' },
  road: { width: SIDE, height: 3, marginTop: -6, borderRadius: 2, backgroundColor: Colors.secondary },
});
