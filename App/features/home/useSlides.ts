import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import {
  AccessibilityInfo,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
} from 'react-native';

/** Milliseconds for which each slide is shown. */
const SLIDE_TIME = 5000;
/** Milliseconds without a scroll event after which the strip stands still. */
const STOP_TIME = 150;

function useReducedMotion(): boolean {
  const [isReduced, setReduced] = useState(false);
  useEffect(() => {
    AccessibilityInfo.isReduceMotionEnabled().then(setReduced);
  }, []);
  return isReduced;
}

/** In browsers: whether somebody has come to one of the slides by the keyboard. A tap leaves the focus there, too, but unseen. */
const hasKeyboard = (strip: unknown) =>
  Boolean((strip as Partial<HTMLElement> | null)?.querySelector?.(':focus-visible'));

/**
 * Moves a strip of slides on by itself. The caller draws the first slide once more behind the last: when the strip has
 * reached that copy, it jumps back to the first slide, which looks the same.
 */
export function useSlides(count: number, step: number) {
  const strip = useRef<ScrollView>(null);
  const stopTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [index, setIndex] = useState(0);
  const [isTouched, setTouched] = useState(false);
  const isFocused = useIsFocused();
  const isStill = useReducedMotion() || isTouched || !isFocused || count < 2;
  useEffect(() => () => clearTimeout(stopTimer.current), []);

  const goTo = (slide: number, animated = true) => strip.current?.scrollTo({ x: slide * step, animated });

  useEffect(() => {
    if (isStill) return;
    const timer = setInterval(() => {
      if (!hasKeyboard(strip.current)) goTo(index + 1);
    }, SLIDE_TIME);
    return () => clearInterval(timer);
  }, [index, isStill]);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const slide = Math.round(nativeEvent.contentOffset.x / step);
    setIndex(slide % count);
    clearTimeout(stopTimer.current);
    if (slide === count) stopTimer.current = setTimeout(() => goTo(0, false), STOP_TIME);
  };
  const endTouch = () => setTouched(false);
  const touches = {
    onTouchStart: () => setTouched(true),
    onTouchEnd: endTouch,
    // Comes instead of `onTouchEnd` when the finger has scrolled.
    onTouchCancel: endTouch,
  };
  return { index, goTo, props: { ref: strip, onScroll, ...touches } };
}
