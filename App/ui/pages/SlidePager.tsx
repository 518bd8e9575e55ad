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
import { useColumnWidth } from '../theme/scale';

/** Milliseconds after the last scroll event until the pager stands still. Browsers don't tell when scrolling ends. */
const STOPPED_AFTER = 80;
/** Milliseconds that a slow device needs to scroll to another page. */
const TURN_TIME = 1000;

interface SlidePagerProps {
  index: number;
  /** Called after a swipe to another page. Without it people can't swipe. */
  onIndexChanged?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Shows one child at a time, as wide as the app. A swipe or a new `index` turns to another. All keep their state. */
export function SlidePager({ index, onIndexChanged, style, children }: SlidePagerProps) {
  const width = useColumnWidth();
  const strip = useRef<ScrollView>(null);
  const stopTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const shown = useRef({ index: 0, width });
  const [restingPage, setRestingPage] = useState(index);
  /** Until then the pager scrolls by itself to the page that `index` says, unless a finger touches it. */
  const turningUntil = useRef(0);
  /** A finger is on the pager. */
  const isHeld = useRef(false);
  const latest = useRef(index);
  latest.current = index;
  // Opens the pager at its page on phones, which can't scroll before the pages are laid out. Browsers ignore this.
  const [start] = useState({ x: index * width, y: 0 });
  useEffect(() => () => clearTimeout(stopTimer.current), []);
  useEffect(() => {
    const last = shown.current;
    if (last.index === index && last.width === width) return;
    shown.current = { index, width };
    turningUntil.current = Date.now() + TURN_TIME;
    strip.current?.scrollTo({ x: index * width, animated: last.width === width });
  }, [index, width]);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { x } = nativeEvent.contentOffset;
    clearTimeout(stopTimer.current);
    stopTimer.current = setTimeout(() => {
      const nearest = Math.round(x / width);
      const wanted = latest.current;
      const isTurning = nearest !== wanted && Date.now() < turningUntil.current;
      const next = isTurning ? wanted : nearest;
      // A slow browser can leave the strip between two pages. Then this moves it on, until it rests on one.
      if (!isHeld.current && Math.abs(x - next * width) > 1)
        strip.current?.scrollTo({ x: next * width, animated: false });
      if (isTurning) return;
      shown.current = { index: next, width };
      setRestingPage(next);
      if (next !== wanted) onIndexChanged?.(next);
    }, STOPPED_AFTER);
  };
  return (
    <ScrollView
      ref={strip}
      horizontal
      pagingEnabled
      contentOffset={start}
      scrollEnabled={onIndexChanged !== undefined}
      // Browsers don't scroll a pager that another screen covers. It is laid out anew when that screen has gone.
      onLayout={() => strip.current?.scrollTo({ x: latest.current * width, animated: false })}
      onScroll={onScroll}
      onTouchStart={() => {
        isHeld.current = true;
        turningUntil.current = 0;
      }}
      onTouchEnd={() => {
        isHeld.current = false;
      }}
      onTouchCancel={() => {
        isHeld.current = false;
      }}
      // On Android the touch counts as cancelled as soon as it drags the strip, though the finger is still there.
      onScrollBeginDrag={() => {
        isHeld.current = true;
      }}
      onScrollEndDrag={() => {
        isHeld.current = false;
      }}
      scrollEventThrottle={16}
      showsHorizontalScrollIndicator={false}
      style={[{ width }, style]}
    >
      {Children.map(children, (page, position) => (
        <View aria-hidden={position !== index} style={[styles.page, { width }]}>
          {/* Hides the other pages: the Tab key would reach their buttons, and scroll there. */}
          <View
            style={
              onIndexChanged || position === index || position === restingPage
                ? styles.content
                : styles.hidden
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
  // Not `flex`: on phones the pages stand in a row, where it would take their width away.
  page: { flexGrow: 1, flexShrink: 1 },
  content: { flex: 1 },
  hidden: { display: 'none' },
});
