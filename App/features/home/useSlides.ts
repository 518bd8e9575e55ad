import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import {
  AccessibilityInfo,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
} from 'react-native';

const PAUSE = 5000;
/** After the last scroll event: the strip stands still. */
const SETTLED = 150;

function useReducedMotion(): boolean {
  const [isReduced, setReduced] = useState(false);
  useEffect(() => {
    AccessibilityInfo.isReduceMotionEnabled().then(setReduced);
  }, []);
  return isReduced;
}

/**
 * A strip of slides that moves on by itself. A copy of the first slide stands behind the last one: once the strip has
 * come to it, it starts over unseen.
 */
export function useSlides(count: number, step: number) {
  const strip = useRef<ScrollView>(null);
  const settled = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [index, setIndex] = useState(0);
  const [isHeld, setHeld] = useState(false);
  const isFocused = useIsFocused();
  const isStill = useReducedMotion() || isHeld || !isFocused || count < 2;
  useEffect(() => () => clearTimeout(settled.current), []);

  const goTo = (slide: number, animated = true) => strip.current?.scrollTo({ x: slide * step, animated });

  useEffect(() => {
    if (isStill) return;
    const timer = setTimeout(() => goTo(index + 1), PAUSE);
    return () => clearTimeout(timer);
  }, [index, isStill]);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const slide = Math.round(nativeEvent.contentOffset.x / step);
    setIndex(slide % count);
    clearTimeout(settled.current);
    if (slide === count) settled.current = setTimeout(() => goTo(0, false), SETTLED);
  };
  const release = () => setHeld(false);
  // A scroll view that takes over a touch reports it as cancelled, never as ended.
  const hold = { onTouchStart: () => setHeld(true), onTouchEnd: release, onTouchCancel: release };
  return { index, goTo, props: { ref: strip, onScroll, ...hold } };
}
