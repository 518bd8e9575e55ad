/*
 * Turns touches into two animated outputs: `strip`, the sideways position of the row of photos,
 * and `zoom`, the placement of the photo in view. Each move is computed from where the gesture
 * began, not from the previous move. At the end of a swipe the caller gets the new index through
 * `onIndex`, and the strip slides there once that index comes back as a prop.
 */
import { useEffect, useLayoutEffect, useMemo, useRef } from 'react';
import { Animated, type GestureResponderEvent, PanResponder } from 'react-native';
import {
  indexAfterSwipe,
  limitPlacement,
  type Placement,
  type Point,
  placeAfterDoubleTap,
  placeAfterPinch,
  WHOLE,
} from './photoGestures';

interface Window {
  width: number;
  height: number;
  /** Where the window's upper left corner lies on the page. */
  left: number;
  top: number;
}

interface Photos {
  window: Window;
  index: number;
  count: number;
  onIndex: (index: number) => void;
}

const DOUBLE_TAP_TIME = 300;
const TAP_REACH = 8;

type Fingers = [Point] | [Point, Point];

/**
 * Gives one or two points, measured from the middle of the window: with `left` 20 and `width` 400,
 * a `pageX` of 270 becomes 50. Where the list of touches is empty or absent, the event itself
 * serves as the one touch. Fingers beyond the second are ignored.
 */
function fingersOf({ nativeEvent }: GestureResponderEvent, { left, top, width, height }: Window): Fingers {
  const touches = nativeEvent.touches?.length ? nativeEvent.touches : [nativeEvent];
  const [first, second] = touches.map(({ pageX, pageY }) => ({
    x: pageX - left - width / 2,
    y: pageY - top - height / 2,
  }));
  return second ? [first ?? second, second] : [first ?? { x: 0, y: 0 }];
}

/** Enlarges the photo in view by a pinch or a double tap, moves it by a drag, and turns to another photo by a swipe. */
export function usePhotoGestures(photos: Photos) {
  // The pan handlers are made once and would see the props of the first render for good; through
  // this ref they read the current ones.
  const latest = useRef(photos);
  latest.current = photos;
  const strip = useRef(new Animated.Value(0)).current;
  const zoom = useRef({
    scale: new Animated.Value(1),
    x: new Animated.Value(0),
    y: new Animated.Value(0),
  }).current;
  const placed = useRef(WHOLE);

  // Each placement goes through here, so that `placed` and the animated values agree and stay
  // within the limits.
  const setPlacement = (next: Placement) => {
    placed.current = limitPlacement(next, latest.current.window);
    for (const part of ['scale', 'x', 'y'] as const) zoom[part].setValue(placed.current[part]);
  };

  const scrollToPhoto = () => {
    const { index, window } = latest.current;
    const toValue = -index * window.width;
    Animated.timing(strip, { toValue, duration: 180, useNativeDriver: false }).start();
  };

  // Another photo starts whole, whatever the enlargement of the one before.
  useEffect(() => {
    setPlacement(WHOLE);
    scrollToPhoto();
  }, [photos.index]);
  // A new width moves the strip at once, before the browser or phone paints; sliding there would
  // show parts of two photos.
  useLayoutEffect(() => strip.setValue(-photos.index * photos.window.width), [photos.window.width]);

  // `start` and `tapped` live in this closure, so the empty dependency list also keeps a gesture
  // going through a render.
  const panHandlers = useMemo(() => {
    let start = { placement: WHOLE, fingers: [{ x: 0, y: 0 }] as Fingers };
    let tapped = 0;
    const startGesture = (fingers: Fingers) => {
      start = { placement: placed.current, fingers };
    };

    const move = (fingers: Fingers, dx: number) => {
      // A finger put down or lifted begins a new gesture from the present placement. Otherwise one
      // finger would be compared with two, and the photo would jump.
      if (fingers.length !== start.fingers.length) startGesture(fingers);
      const { placement, fingers: before } = start;
      if (before.length === 2 && fingers.length === 2)
        return setPlacement(placeAfterPinch(placement, before, fingers));
      const { index, window } = latest.current;
      // A whole photo has no room to move, so the drag moves the strip: at index 1 and width 400,
      // a `dx` of -60 gives -460.
      if (placement.scale === 1) return strip.setValue(dx - index * window.width);
      const [from, to] = [before[0], fingers[0]];
      setPlacement({ ...placement, x: placement.x + to.x - from.x, y: placement.y + to.y - from.y });
    };

    const tap = (at: Point) => {
      const now = Date.now();
      const twice = now - tapped < DOUBLE_TAP_TIME;
      // Cleared after a double tap, so that a quick third tap counts as a first one.
      tapped = twice ? 0 : now;
      if (twice) setPlacement(placeAfterDoubleTap(placed.current, at));
    };

    const endSwipe = (distance: number, speed: number) => {
      const { index, count, window, onIndex } = latest.current;
      const next = indexAfterSwipe(index, count, distance, speed, window.width);
      // With the index unchanged the effect above does not run, so the strip must be sent back
      // here.
      if (next === index) scrollToPhoto();
      // After the click with which a mouse ends a short swipe on an arrow: else that click would turn once more.
      else setTimeout(() => onIndex(next));
    };

    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      // Takes a swipe over from the button on which it began.
      onMoveShouldSetPanResponder: (_, { dx }) => Math.abs(dx) > TAP_REACH,
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: (event) => startGesture(fingersOf(event, latest.current.window)),
      onPanResponderMove: (event, { dx }) => move(fingersOf(event, latest.current.window), dx),
      onPanResponderRelease: (event, { dx, dy, vx }) => {
        if (Math.hypot(dx, dy) < TAP_REACH) tap(fingersOf(event, latest.current.window)[0]);
        // Read after the tap: a double tap that has just enlarged the photo must not end as a
        // swipe.
        if (placed.current.scale === 1) endSwipe(dx, vx);
      },
    }).panHandlers;
  }, []);

  return { panHandlers, strip, zoom };
}
