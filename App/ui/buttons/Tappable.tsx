import type { ReactNode } from 'react';
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useFormScope } from '../forms/FormScope';

interface TappableProps extends Omit<PressableProps, 'style' | 'children' | 'hitSlop' | 'onPress'> {
  onPress?: () => void;
  /** How far the touch area reaches beyond the view, on every side. */
  reach?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** With a mouse a smaller reach does, and a wide one would cover the neighbours. */
const BROWSER_REACH = 12;

/** Browsers press buttons by the space bar, but not radio buttons, check boxes and tabs of our own. */
const spaceBar = (press: (() => void) | undefined) => ({
  onKeyDown: (event: { key: string; preventDefault: () => void }) => {
    if (event.key !== ' ') return;
    event.preventDefault();
    press?.();
  },
});

/** The base of everything that can be pressed: gives way under the finger, and has a touch area in the browser too. */
export function Tappable({ reach = 0, style, children, onPress, ...pressable }: TappableProps) {
  const { accessibilityRole = 'button' } = pressable;
  const disabled = useFormScope().isHeld || pressable.disabled;
  const inset = -Math.min(reach, BROWSER_REACH);
  return (
    <Pressable
      {...pressable}
      {...(accessibilityRole === 'button' || disabled ? null : spaceBar(onPress))}
      accessibilityRole={accessibilityRole}
      disabled={disabled}
      onPress={onPress && (() => onPress())}
      hitSlop={reach}
      style={({ pressed }) => [style, pressed && styles.pressed]}
    >
      {/* The browser ignores `hitSlop`, phones ignore touches outside the parent: together they cover both. */}
      {reach > 0 && <View style={[styles.reach, { top: inset, right: inset, bottom: inset, left: inset }]} />}
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.6 },
  reach: { position: 'absolute' },
});
