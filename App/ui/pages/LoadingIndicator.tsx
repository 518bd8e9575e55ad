/*
 * Centres a sign of loading in the space it is given: the platform's spinner, or a car that rolls
 * in on a road. Both carry the same translated label for screen readers. The car and its road
 * follow one animated value, so they move in step.
 */
import { useT } from 'App/base/translations/Translator';
import {
  ActivityIndicator,
  Animated,
  Easing,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { PictureView } from '../photos/Picture';
import { Colors } from '../theme/Colors';
import { scale } from '../theme/scale';
import { useArrival } from './useArrival';

interface LoadingIndicatorProps {
  /**
   * Size of the spinner. Like `color`, it has no effect on the car, which has its own size and
   * tint.
   */
  type?: 'large' | 'small';
  /** Shows a car that drives in and stops, in place of the spinner. */
  animated?: boolean;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

export function LoadingIndicator(props: LoadingIndicatorProps) {
  const { type = 'large', animated, color = Colors.primary, style } = props;
  const label = useT()('loading_label', {}, 'Loading');
  return (
    <View style={[styles.area, style]}>
      {animated ? (
        <ArrivingCar label={label} />
      ) : (
        <ActivityIndicator size={type} color={color} accessibilityLabel={label} />
      )}
    </View>
  );
}

const car = { source: require('@mdi/svg/svg/car-side.svg'), tint: Colors.primary };
const SIDE = scale(50);
/**
 * Peaks at about 1.05 before settling at 1, so the car can run slightly too far and roll back.
 */
const BRAKING = Easing.out(Easing.back(1.2));

function ArrivingCar({ label }: { label: string }) {
  const progress = useArrival(1400, BRAKING);
  // At 0 the car is shifted left by the whole frame. Centred, its picture leaves 4 points free at
  // each side, so its right edge starts at -4, and the frame's hidden overflow conceals it until
  // it moves.
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [-SIDE, 0] });
  return (
    <View accessible accessibilityRole="progressbar" accessibilityLabel={label} style={styles.frame}>
      <Animated.View style={{ transform: [{ translateX }] }}>
        <PictureView picture={car} size={SIDE - 8} />
      </Animated.View>
      <Animated.View style={[styles.road, { transform: [{ scaleX: progress }] }]} />
    </View>
  );
}

/**
 * The negative margin pulls the road up under the wheels, over the lower part of the picture. As
 * scaling works from the centre, the road grows to both sides at once.
 */
const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  frame: { width: SIDE, height: SIDE, alignItems: 'center', overflow: 'hidden' },
  road: { width: SIDE, height: 3, marginTop: -6, borderRadius: 2, backgroundColor: Colors.secondary },
});
