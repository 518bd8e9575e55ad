import { type ReactNode, useRef, useState } from 'react';
import { type GestureResponderEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors, OWN_COLORS } from '../theme/Colors';
import { arrowKeys } from './arrowKeys';
import { moveThumb, nearestThumb, type SliderRange } from './sliderRules';

interface SliderProps extends Omit<SliderRange, 'step'> {
  step?: number;
  /** One value, or a low and a high one. The thumbs stand where these say. */
  values: readonly number[];
  /** Called while a thumb is being moved. */
  onChange: (values: number[]) => void;
  /** Called when the thumb is released. */
  onEnd?: (values: number[]) => void;
  onStart?: () => void;
  disabled?: boolean;
  /** What each thumb sets, for screen readers. */
  labels: readonly string[];
  /** The value as a text, for screen readers. */
  spoken?: (value: number) => string;
  thumb?: (value: number, index: number) => ReactNode;
  thumbWidth?: number;
  trackColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** Points that a finger moves sideways before it pulls the thumb. Phones begin to scroll after about 8. */
const PULL = 4;

interface Drag {
  thumb: number;
  pageX: number;
  pageY: number;
  /** The finger has moved sideways: it pulls the thumb, and does not scroll the page. */
  isPull: boolean;
  /** The value where the drag began, not rounded to a step. */
  from: number;
  before: readonly number[];
  now: number[];
}

/** Sets one value, or a range. */
export function Slider(props: SliderProps) {
  const { minimumValue, maximumValue, step = 1, values, disabled = false, labels, thumbWidth = 24 } = props;
  const { spoken = String, thumb = () => <View style={styles.knob} />, trackColor = Colors.primary } = props;
  const range = { minimumValue, maximumValue, step };
  const [width, setWidth] = useState(0);
  const drag = useRef<Drag>(undefined);
  const length = Math.max(width - thumbWidth, 1);
  const share = (value: number) => (value - minimumValue) / Math.max(maximumValue - minimumValue, step);
  const valueAt = (x: number) => minimumValue + (x / length) * (maximumValue - minimumValue);

  const startDrag = ({ nativeEvent: { pageX, pageY, locationX } }: GestureResponderEvent) => {
    const touched = valueAt(locationX - thumbWidth / 2);
    const thumbIndex = nearestThumb(values, touched);
    const held = values[thumbIndex] ?? minimumValue;
    // A press on a thumb leaves it where it is; a press beside the thumb moves it there.
    const isOnThumb = Math.abs(share(held) * length - (locationX - thumbWidth / 2)) <= thumbWidth / 2;
    drag.current = {
      thumb: thumbIndex,
      pageX,
      pageY,
      isPull: false,
      from: isOnThumb ? held : touched,
      before: values,
      now: [...values],
    };
    props.onStart?.();
  };
  const isPull = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
    const current = drag.current;
    if (!current) return false;
    const sideways = Math.abs(pageX - current.pageX);
    current.isPull = sideways > PULL && sideways > Math.abs(pageY - current.pageY);
    return current.isPull;
  };
  const moveThumbAlong = ({ nativeEvent: { pageX } }: GestureResponderEvent) => {
    const current = drag.current;
    if (!current) return;
    const to = current.from + valueAt(pageX - current.pageX) - minimumValue;
    const next = moveThumb(current.now, current.thumb, to, range);
    if (next[current.thumb] === current.now[current.thumb]) return;
    current.now = next;
    props.onChange(next);
  };
  const endDrag = (event: GestureResponderEvent) => {
    moveThumbAlong(event);
    if (drag.current) props.onEnd?.(drag.current.now);
    drag.current = undefined;
  };
  /** The finger was scrolling the page: puts the thumb back. */
  const undoDrag = () => {
    if (!drag.current) return;
    props.onChange([...drag.current.before]);
    props.onEnd?.([...drag.current.before]);
    drag.current = undefined;
  };
  const stepThumb = (index: number, steps: number) => {
    const next = moveThumb(values, index, (values[index] ?? minimumValue) + steps * step, range);
    props.onStart?.();
    props.onChange(next);
    props.onEnd?.(next);
  };

  const [first = minimumValue, second] = values.map(share);
  const [from, to] = second === undefined ? [0, first] : [first, second];
  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      // Takes a pull over from the last view. While it lasts the page must not scroll when the finger drifts up or down:
      // the thumb would spring back. Android obeys the answer of `onResponderGrant`, iPhones and browsers the next one.
      onMoveShouldSetResponder={isPull}
      onResponderGrant={() => true}
      onResponderTerminationRequest={() => false}
      onResponderMove={moveThumbAlong}
      onResponderRelease={endDrag}
      onResponderTerminate={undoDrag}
      style={[styles.control, disabled && styles.disabled, props.style]}
    >
      <View style={[styles.track, { left: thumbWidth / 2, right: thumbWidth / 2 }]}>
        <View
          style={[
            styles.filled,
            { left: `${from * 100}%`, width: `${(to - from) * 100}%`, backgroundColor: trackColor },
          ]}
        />
      </View>
      {values.map((value, index) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: thumbs never change places.
          key={index}
          accessible
          accessibilityRole="adjustable"
          accessibilityLabel={labels[index]}
          aria-valuemin={minimumValue}
          aria-valuemax={maximumValue}
          aria-valuenow={value}
          aria-valuetext={spoken(value)}
          aria-disabled={disabled}
          accessibilityActions={STEP_ACTIONS}
          onAccessibilityAction={({ nativeEvent }) =>
            stepThumb(index, nativeEvent.actionName === 'increment' ? 1 : -1)
          }
          {...(disabled ? null : arrowKeys((steps) => stepThumb(index, steps)))}
          style={[styles.thumb, { left: share(value) * length, width: thumbWidth }]}
        >
          {thumb(value, index)}
        </View>
      ))}
      {/* Takes the touches on track and thumbs, and so lies above them. */}
      <View
        onStartShouldSetResponder={() => !disabled}
        onResponderGrant={startDrag}
        onResponderMove={moveThumbAlong}
        onResponderRelease={endDrag}
        onResponderTerminate={() => !drag.current?.isPull && undoDrag()}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

const STEP_ACTIONS = [{ name: 'increment' }, { name: 'decrement' }];
/**
 * In a browser a finger that moves up or down still scrolls the page. Needs `StyleSheet.create`, which adds the prefix
 * of Safari: without it a mouse would select text there, and not move the thumb.
 */
const sideways = { touchAction: 'pan-y', userSelect: 'none', cursor: 'pointer' } as ViewStyle;

const styles = StyleSheet.create({
  control: { height: 44, justifyContent: 'center', ...sideways, ...OWN_COLORS },
  disabled: { opacity: 0.4 },
  track: {
    position: 'absolute',
    height: 4,
    borderRadius: 2,
    backgroundColor: Colors.lightGrey,
  },
  filled: { position: 'absolute', height: 4, borderRadius: 2 },
  thumb: {
    position: 'absolute',
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
  },
  knob: {
    width: 24,
    height: 24,
    borderWidth: 2,
    borderColor: Colors.primary,
    borderRadius: 12,
    backgroundColor: Colors.snow,
  },
});
