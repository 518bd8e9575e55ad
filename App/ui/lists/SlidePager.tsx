import { Children, type ReactNode, useEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useColumnWidth } from '../theme/useColumnWidth';

/** After the last scroll event: the pager stands still. Browsers don't tell when a scroll ends. */
const SETTLED = 80;
/** A slow device takes that long to turn to another page by itself. */
const TURNING = 1000;

interface SlidePagerProps {
  index: number;
  /** Somebody has swiped to another page. Without it only a new `index` turns the pages. */
  onIndexChanged?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
  /** The pages. */
  children: ReactNode;
}

/** Pages as wide as the app, side by side, turned by a swipe or by a new `index`. All keep their state. */
export function SlidePager({ index, onIndexChanged, style, children }: SlidePagerProps) {
  const width = useColumnWidth();
  const strip = useRef<ScrollView>(null);
  const settled = useRef<ReturnType<typeof setTimeout>>(undefined);
  const shown = useRef({ index: 0, width });
  const [still, setStill] = useState(index);
  /** Until then no swipe is expected, unless a finger comes. */
  const turnsUntil = useRef(0);
  const latest = useRef(index);
  latest.current = index;
  // Phones can't scroll before they have laid the pages out; browsers pass over this.
  const [start] = useState({ x: index * width, y: 0 });
  useEffect(() => () => clearTimeout(settled.current), []);
  useEffect(() => {
    const last = shown.current;
    if (last.index === index && last.width === width) return;
    shown.current = { index, width };
    turnsUntil.current = Date.now() + TURNING;
    strip.current?.scrollTo({ x: index * width, animated: last.width === width });
  }, [index, width]);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { x } = nativeEvent.contentOffset;
    clearTimeout(settled.current);
    settled.current = setTimeout(() => {
      const next = Math.round(x / width);
      const wanted = latest.current;
      if (next !== wanted && Date.now() < turnsUntil.current) {
        strip.current?.scrollTo({ x: wanted * width, animated: false });
        return;
      }
      shown.current = { index: next, width };
      setStill(next);
      if (next !== wanted) onIndexChanged?.(next);
    }, SETTLED);
  };
  return (
    <ScrollView
      ref={strip}
      horizontal
      pagingEnabled
      contentOffset={start}
      scrollEnabled={onIndexChanged !== undefined}
      // While another screen covers them, browsers don't scroll.
      onLayout={() => strip.current?.scrollTo({ x: latest.current * width, animated: false })}
      onScroll={onScroll}
      onTouchStart={() => {
        turnsUntil.current = 0;
      }}
      scrollEventThrottle={16}
      showsHorizontalScrollIndicator={false}
      style={[{ width }, style]}
    >
      {Children.map(children, (page, position) => (
        <View aria-hidden={position !== index} style={[styles.page, { width }]}>
          {/* The tab key would lead into a neighbour, and scroll to it. */}
          <View
            style={
              onIndexChanged || position === index || position === still ? styles.content : styles.hidden
            }
          >
            {page}
          </View>
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // Browsers put each page into a column, phones into the row: `flex` would take the width from it there.
  page: { flexGrow: 1, flexShrink: 1 },
  content: { flex: 1 },
  hidden: { display: 'none' },
});
