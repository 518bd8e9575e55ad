import { Children, type ReactNode, useEffect, useRef } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

/** After the last scroll event: the pager stands still. Browsers don't tell when a scroll ends. */
const SETTLED = 80;

interface SlidePagerProps {
  /** Of one page. */
  width: number;
  index: number;
  onIndexChanged: (index: number) => void;
  style?: StyleProp<ViewStyle>;
  /** The pages. */
  children: ReactNode;
}

/** Pages side by side, turned by a swipe or by a new `index`. */
export function SlidePager({ width, index, onIndexChanged, style, children }: SlidePagerProps) {
  const strip = useRef<ScrollView>(null);
  const settled = useRef<ReturnType<typeof setTimeout>>(undefined);
  const shown = useRef(0);
  useEffect(() => () => clearTimeout(settled.current), []);
  useEffect(() => {
    if (shown.current === index) return;
    shown.current = index;
    strip.current?.scrollTo({ x: index * width, animated: true });
  }, [index, width]);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { x } = nativeEvent.contentOffset;
    clearTimeout(settled.current);
    settled.current = setTimeout(() => {
      shown.current = Math.round(x / width);
      onIndexChanged(shown.current);
    }, SETTLED);
  };
  return (
    <ScrollView
      ref={strip}
      horizontal
      pagingEnabled
      onScroll={onScroll}
      scrollEventThrottle={16}
      showsHorizontalScrollIndicator={false}
      style={[{ width }, style]}
    >
      {Children.map(children, (page, position) => (
        <View aria-hidden={position !== index} style={[styles.page, { width }]}>
          {page}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // Browsers put each page into a column, phones into the row: `flex` would take the width from it there.
  page: { flexGrow: 1, flexShrink: 1 },
});
