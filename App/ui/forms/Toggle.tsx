/*
 * Draws a switch that its owner controls. A press only reports the opposite of `value`, and the
 * thumb slides when the new `value` comes back; if the owner ignores the press, nothing moves.
 */
import { useEffect, useRef } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { Tappable } from '../buttons/Tappable';
import { Colors } from '../theme/Colors';

interface ToggleProps {
  value: boolean;
  onToggle: (value: boolean) => void;
  disabled?: boolean;
  /** What it switches, for screen readers. */
  label: string;
}

/**
 * The track's width less its padding and the thumb: 50 - 2 * 3 - 24 = 20. Change it together with
 * those styles.
 */
const TRAVEL = 20;

export function Toggle({ value, onToggle, disabled, label }: ToggleProps) {
  // The ref keeps one animated value across renders. It starts at the end that fits `value`, so a
  // switch that is on doesn't slide when it first appears.
  const position = useRef(new Animated.Value(value ? 1 : 0)).current;
  useEffect(() => {
    Animated.timing(position, { toValue: value ? 1 : 0, duration: 120, useNativeDriver: false }).start();
  }, [value, position]);

  return (
    <Tappable
      accessibilityRole="switch"
      accessibilityLabel={label}
      aria-checked={value}
      disabled={disabled}
      reach={8}
      onPress={() => onToggle(!value)}
      style={[styles.track, value && styles.on]}
    >
      <Animated.View
        style={[styles.thumb, { transform: [{ translateX: Animated.multiply(position, TRAVEL) }] }]}
      />
    </Tappable>
  );
}

const styles = StyleSheet.create({
  track: { width: 50, height: 30, padding: 3, borderRadius: 15, backgroundColor: Colors.lightGreyDark },
  on: { backgroundColor: Colors.primary },
  thumb: { width: 24, height: 24, borderRadius: 12, backgroundColor: Colors.snow },
});
