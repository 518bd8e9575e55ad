/*
 * Wraps a scroll view's content and turns a downward drag from the very top into a refresh.
 * `begin` stores the finger's starting height, `pull` turns the distance into the height of the
 * spinner's strip, and `release` decides whether `onRefresh` runs. While `refreshing` is true the
 * strip keeps a fixed height and new drags are ignored.
 */
import { type ReactNode, useRef, useState } from 'react';
import {
  ActivityIndicator,
  type GestureResponderEvent,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import type { PullToRefreshPort, PullToRefreshProps } from './types';

/** Scroll views draw themselves inside their `refreshControl`. */
interface FromScrollView {
  children?: ReactNode;
}

const FAR_ENOUGH = 64;
const FARTHEST = 80;
const REST = 48;

const heightOf = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.touches[0]?.pageY ?? 0;

/** How far the list was scrolled where the finger came down. */
function scrolledUnder(event: GestureResponderEvent, area: HTMLElement | null): number {
  // Adds up every scrolled element between the touched one and the area, so a nested list that is
  // scrolled also counts as not at the top.
  let scrolled = 0;
  for (let node = event.target as unknown as HTMLElement | null; node && node !== area; ) {
    scrolled += node.scrollTop;
    node = node.parentElement;
  }
  return scrolled;
}

function Pull({ refreshing, onRefresh, color, children }: PullToRefreshProps & FromScrollView) {
  const area = useRef<View>(null);
  const start = useRef<number | null>(null);
  const [pulled, setPulled] = useState(0);

  const begin = (event: GestureResponderEvent) => {
    const isAtTop = scrolledUnder(event, area.current as unknown as HTMLElement) === 0;
    // Null makes `pull` ignore the whole gesture, so `pulled` stays 0 and `release` refreshes
    // nothing.
    start.current = isAtTop && !refreshing ? heightOf(event) : null;
  };
  const pull = (event: GestureResponderEvent) => {
    if (start.current === null) return;
    // The strip follows at half the finger's speed: 100 down gives 50, 128 reaches the 64 that
    // refreshes, and from 160 on it stays at 80. Upward moves give 0.
    setPulled(Math.max(0, Math.min((heightOf(event) - start.current) / 2, FARTHEST)));
  };
  const release = () => {
    start.current = null;
    setPulled(0);
    // `pulled` is still the value of the last render here; `setPulled(0)` only affects the next
    // one.
    if (pulled >= FAR_ENOUGH) onRefresh();
  };
  const height = refreshing ? REST : pulled;
  return (
    <View
      ref={area}
      onTouchStart={begin}
      onTouchMove={pull}
      onTouchEnd={release}
      onTouchCancel={release}
      style={styles.area}
    >
      <View style={[styles.sign, { height, opacity: refreshing ? 1 : pulled / FAR_ENOUGH }]}>
        {height > 0 && <ActivityIndicator color={color} animating={refreshing} hidesWhenStopped={false} />}
      </View>
      {children}
    </View>
  );
}

const port: PullToRefreshPort = { PullToRefresh: Pull };

export const { PullToRefresh } = port;

const styles = StyleSheet.create({
  // Else browsers answer the same pull by reloading the page.
  area: { flexGrow: 1, flexShrink: 1, overflow: 'hidden', overscrollBehaviorY: 'contain' } as ViewStyle,
  sign: { overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
});
