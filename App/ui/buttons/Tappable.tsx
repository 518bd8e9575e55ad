import { unlessQuick } from 'App/platform/taps';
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

interface TappableProps
  extends Omit<PressableProps, 'style' | 'children' | 'hitSlop' | 'onPress' | 'accessibilityState'> {
  onPress?: () => void;
  /** How far the touch area reaches beyond the view, on every side. */
  reach?: number;
  /** For a button that switches something on and off, or chooses a day: whether it is on. */
  'aria-pressed'?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The largest `reach` in browsers: a mouse needs less, and more would cover neighbouring buttons. */
const BROWSER_REACH = 12;

/** In a browser the space bar presses buttons. For our radio buttons, check boxes and tabs this has to do the same. */
const pressBySpaceBar = (press: (() => void) | undefined) => ({
  onKeyDown: (event: { key: string; preventDefault: () => void }) => {
    if (event.key !== ' ') return;
    event.preventDefault();
    press?.();
  },
});

/** The base of everything that can be pressed. It fades while it is pressed, and also takes touches close to it. */
export function Tappable({ reach = 0, style, children, onPress, ...pressable }: TappableProps) {
  const { accessibilityRole = 'button' } = pressable;
  const disabled = useFormScope().isSending || pressable.disabled;
  const inset = -Math.min(reach, BROWSER_REACH);
  return (
    <Pressable
      {...pressable}
      {...(accessibilityRole === 'button' || disabled ? null : pressBySpaceBar(onPress))}
      accessibilityRole={accessibilityRole}
      // Screen readers of phones get no `aria-pressed`: they say "selected".
      accessibilityState={{ selected: pressable['aria-pressed'] }}
      disabled={disabled}
      onPress={onPress && unlessQuick(() => onPress())}
      hitSlop={reach}
      style={({ pressed }) => [style, pressed && styles.pressed]}
    >
      {/* Browsers ignore `hitSlop`: there this view, which is larger than the button, takes the touches around it. */}
      {reach > 0 && <View style={[styles.reach, { top: inset, right: inset, bottom: inset, left: inset }]} />}
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.6 },
  reach: { position: 'absolute' },
});
