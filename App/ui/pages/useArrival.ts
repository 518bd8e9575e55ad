import { useEffect, useRef } from 'react';
import { Animated, type EasingFunction } from 'react-native';

/** For a view that moves in: a value that runs from 0 to 1 once, as soon as the view is drawn. */
export function useArrival(duration: number, easing?: EasingFunction): Animated.Value {
  const arrival = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    // Browsers have no native driver and complain when they are asked for it.
    const running = Animated.timing(arrival, { toValue: 1, duration, easing, useNativeDriver: false });
    running.start();
    return () => running.stop();
  }, []);
  return arrival;
}
