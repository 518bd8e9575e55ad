import { useEffect, useLayoutEffect, useMemo, useRef } from 'react';
import { Animated, type GestureResponderEvent, PanResponder } from 'react-native';
import { type Placement, type Point, pinched, swiped, tappedTwice, WHOLE, within } from './photoGestures';

interface Window {
  width: number;
  height: number;
  /** Of the window's corner on the page. */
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

function fingersOf({ nativeEvent }: GestureResponderEvent, { left, top, width, height }: Window): Fingers {
  const touches = nativeEvent.touches?.length ? nativeEvent.touches : [nativeEvent];
  const [first, second] = touches.map(({ pageX, pageY }) => ({
    x: pageX - left - width / 2,
    y: pageY - top - height / 2,
  }));
  return second ? [first ?? second, second] : [first ?? { x: 0, y: 0 }];
}

/** Pinch, double tap and drag for the photo in view, swipes between photos. */
export function usePhotoGestures(photos: Photos) {
  const latest = useRef(photos);
  latest.current = photos;
  const strip = useRef(new Animated.Value(0)).current;
  const zoom = useRef({
    scale: new Animated.Value(1),
    x: new Animated.Value(0),
    y: new Animated.Value(0),
  }).current;
  const placed = useRef(WHOLE);

  const place = (next: Placement) => {
    placed.current = within(next, latest.current.window);
    for (const part of ['scale', 'x', 'y'] as const) zoom[part].setValue(placed.current[part]);
  };

  const rest = () => {
    const { index, window } = latest.current;
    const toValue = -index * window.width;
    Animated.timing(strip, { toValue, duration: 180, useNativeDriver: false }).start();
  };

  useEffect(() => {
    place(WHOLE);
    rest();
  }, [photos.index]);
  useLayoutEffect(() => strip.setValue(-photos.index * photos.window.width), [photos.window.width]);

  const panHandlers = useMemo(() => {
    let start = { placement: WHOLE, fingers: [{ x: 0, y: 0 }] as Fingers };
    let tapped = 0;
    const begin = (fingers: Fingers) => {
      start = { placement: placed.current, fingers };
    };

    const move = (fingers: Fingers, dx: number) => {
      if (fingers.length !== start.fingers.length) begin(fingers);
      const { placement, fingers: before } = start;
      if (before.length === 2 && fingers.length === 2) return place(pinched(placement, before, fingers));
      const { index, window } = latest.current;
      if (placement.scale === 1) return strip.setValue(dx - index * window.width);
      const [from, to] = [before[0], fingers[0]];
      place({ ...placement, x: placement.x + to.x - from.x, y: placement.y + to.y - from.y });
    };

    const tap = (at: Point) => {
      const now = Date.now();
      const twice = now - tapped < DOUBLE_TAP_TIME;
      tapped = twice ? 0 : now;
      if (twice) place(tappedTwice(placed.current, at));
    };

    const settle = (distance: number, speed: number) => {
      const { index, count, window, onIndex } = latest.current;
      const next = swiped(index, count, distance, speed, window.width);
      if (next === index) rest();
      else onIndex(next);
    };

    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: (event) => begin(fingersOf(event, latest.current.window)),
      onPanResponderMove: (event, { dx }) => move(fingersOf(event, latest.current.window), dx),
      onPanResponderRelease: (event, { dx, dy, vx }) => {
        if (Math.hypot(dx, dy) < TAP_REACH) tap(fingersOf(event, latest.current.window)[0]);
        if (placed.current.scale === 1) settle(dx, vx);
      },
    }).panHandlers;
  }, []);

  return { panHandlers, strip, zoom };
}
